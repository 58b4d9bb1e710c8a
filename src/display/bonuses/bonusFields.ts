/*
 * The fields `mapBonuses` needs for a bonus, with one photo, as `BonusCard` shows only the first.
 */
import { graphql } from '#/api/graphql'

export const PropertyBonusFields = graphql(`
  fragment PropertyBonusFields on PropertyBonus {
    id
    iconName
    minimumNumberOfNights
    highValue
    title
    teaserDescription
    description
    photos(input: { limit: 1, includeOriginalPhotos: true }) {
      items {
        url
      }
    }
  }
`)
