/*
 * Collects the hotel drawing functions in one object, so a picture can be chosen by a short key.
 */
import { alpineLodge } from './alpineLodge'
import { bungalows } from './bungalows'
import { cityTower } from './cityTower'
import { desertCourt } from './desertCourt'
import { designBlock } from './designBlock'
import { farmhouse } from './farmhouse'
import { grandHotel } from './grandHotel'
import { manor } from './manor'
import { oldTown } from './oldTown'
import { palazzo } from './palazzo'
import { seasideResort } from './seasideResort'
import { whiteVillage } from './whiteVillage'
/**
 * Entries without a colon take their key from the function's name, so renaming such a function
 * also changes its key.
 */
export const hotels = {
  resort: seasideResort,
  lodge: alpineLodge,
  tower: cityTower,
  manor,
  grand: grandHotel,
  palazzo,
  design: designBlock,
  bungalows,
  desert: desertCourt,
  farmhouse,
  village: whiteVillage,
  town: oldTown,
}
