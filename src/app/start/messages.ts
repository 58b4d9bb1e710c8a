export const title = {
  id: 'app.DeprecationMessage.title',
  defaultMessage: 'New version of Voyaro is available',
}
export const subtitleUpgradeOptional = {
  id: 'app.DeprecationMessage.subtitle.upgradeOptional',
  defaultMessage: 'Upgrade to latest version to see all new features we created for you',
}
export const subtitleUpgradeRequired = {
  id: 'app.DeprecationMessage.subtitle.upgradeRequired',
  defaultMessage: 'Upgrade to latest version is required to use application',
}
export const buttonUpgrade = {
  id: 'app.DeprecationMessage.button.upgrade',
  defaultMessage: 'Upgrade',
}
export const buttonSkip = {
  id: 'app.DeprecationMessage.button.skip',
  defaultMessage: 'Skip',
}
