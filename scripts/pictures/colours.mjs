/** The brand colours of src/ui/theme.ts that the pictures use. */
export const colours = {
  white: '#FFFFFF',
  greenyBlue: '#40B5A8',
  darkGreen: '#005551',
  greenQn: '#40B5A8',
  gold: '#FFC400',
  darkGold: '#C9A53D',
  red: '#DB3434',
  grey: '#C4C4C4',
  lightGrey: '#EBEBEB',
  textGreyDark: '#424346',
  textGreyLight: '#999999',
}
