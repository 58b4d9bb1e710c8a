import { walksOn } from './walksOn'

export default walksOn('ios')
