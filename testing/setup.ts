jest.mock('expo-constants', () => {
  const { readBuildSettings } = jest.requireActual('../app.config')
  const constants = jest.requireActual('expo-constants')
  return {
    ...constants,
    __esModule: true,
    default: Object.create(constants.default, {
      expoConfig: { value: { extra: readBuildSettings({ ENV: 'test' }) } },
    }),
  }
})
