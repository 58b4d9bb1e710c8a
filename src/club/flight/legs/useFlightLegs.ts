/*
 * Keeps the trip type, the legs and whether the prices are shown. Changes to the legs go through
 * `edit`, which animates the layout, hides the prices and applies a function to the latest legs.
 */
import { useEffect, useRef, useState } from 'react'
import { animateLayout } from '#/ui/animateLayout'
import { type AurelisAirportChoice } from './airports'
import {
  addFlight,
  type AurelisFlightLeg,
  type AurelisTripType,
  createFlight,
  setArrival,
  validateLegs,
} from './flightLegs'

/** The picker has closed by then, and the member sees the new leg come. */
const appendDelay = 500

/** The trip that is being planned. Every edit hides its prices. */
export function useFlightLegs(home?: AurelisAirportChoice) {
  const firstLegs = home ? [createFlight(home)] : []
  const [tripType, setTripType] = useState<AurelisTripType>('roundTrip')
  const [legs, setLegs] = useState(firstLegs)
  const [isCalculationShown, setIsCalculationShown] = useState(false)
  const pendingAppend = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Stops a waiting append when the form unmounts.
  useEffect(() => () => clearTimeout(pendingAppend.current), [])

  const edit = (change: (legs: AurelisFlightLeg[]) => AurelisFlightLeg[]) => {
    animateLayout()
    setIsCalculationShown(false)
    setLegs(change)
  }

  return {
    tripType,
    legs,
    isCalculationShown,
    edit,
    switchTo(type: AurelisTripType) {
      // Choosing the current type again must not wipe the legs.
      if (type === tripType) return
      clearTimeout(pendingAppend.current)
      setTripType(type)
      edit(() => firstLegs)
    },
    chooseArrival(index: number, airport: AurelisAirportChoice) {
      // A quick second choice replaces the waiting append, so one stopover does not add two legs.
      clearTimeout(pendingAppend.current)
      edit((legs) => setArrival(legs, index, airport))
      const isStopover = tripType === 'multiCity' && airport.airportId !== home?.airportId
      // Only a last leg that ends away from home needs another one after it.
      if (isStopover && index === legs.length - 1) {
        pendingAppend.current = setTimeout(() => edit(addFlight), appendDelay)
      }
    },
    calculate() {
      edit(validateLegs)
      // Has to follow `edit`, which sets the flag to false; the last update wins.
      setIsCalculationShown(true)
    },
    hideCalculationResults: () => edit((legs) => legs),
  }
}
