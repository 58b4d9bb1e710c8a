import Constants from 'expo-constants'
import type { BuildSettings } from '../app.config'

/** The settings that this build was made with; app.config.ts lists and checks them. */
export const config = Constants.expoConfig?.extra as BuildSettings
