import { walksOn } from './walksOn'

export default walksOn('android')
