/*
 * Draws a pin's picture at the size the pin gives.
 */
import { Image } from '../Image'
import { type Pin } from './mapTypes'

export const PinPicture = ({ picture, width, height }: Pin) => (
  <Image source={picture} style={{ width, height }} accessibilityLabel="" />
)
