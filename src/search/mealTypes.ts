import { type MessageDescriptor } from '#/i18n/localization'

/** The meal plans, each with the code that the search and the server know it by. */
const mealTypes = {
  Any: { code: '', message: { id: 'MealTypeModel.any', defaultMessage: 'Show All' } },
  NoMealsIncluded: {
    code: 'SC',
    message: { id: 'MealTypeModel.noMealsIncluded', defaultMessage: 'No Meals Included' },
  },
  Breakfast: {
    code: 'BB',
    message: { id: 'MealTypeModel.breakfast', defaultMessage: 'Breakfast' },
  },
  HalfBoard: {
    code: 'HB',
    message: { id: 'MealTypeModel.halfBoard', defaultMessage: 'Half Board' },
  },
  FullBoard: {
    code: 'FB',
    message: { id: 'MealTypeModel.fullBoard', defaultMessage: 'Full Board' },
  },
  AllInclusive: {
    code: 'AI',
    message: { id: 'MealTypeModel.allInclusive', defaultMessage: 'All Inclusive' },
  },
} satisfies Record<string, { code: string; message: MessageDescriptor }>

type MealType = keyof typeof mealTypes

function mealTypeToString(mealType: MealType): string {
  return mealTypes[mealType].code
}

/** A code that the app does not know counts as any plan. */
export function mealTypeFromString(code: string): MealType {
  const all = Object.keys(mealTypes) as MealType[]
  return all.find((mealType) => mealTypeToString(mealType) === code) ?? 'Any'
}

export function mealTypeToMessage(code: string): MessageDescriptor {
  return mealTypes[mealTypeFromString(code)].message
}
