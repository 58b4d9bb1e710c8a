/*
 * Holds the texts of the guest picker, each as an id with an English default, to be put into the
 * user's language by `localize`.
 */
import { type MessageDescriptor } from '#/i18n/localization'

/**
 * `satisfies` checks each entry yet keeps the exact keys, so a misspelt name fails to compile.
 * Placeholders in braces must match the values passed, as `{age}` and `{index}` do in
 * `ChildrenAges`.
 */
export const messages = {
  peopleInRoom: { id: 'app.GuestsSelector.peopleInRoom', defaultMessage: 'People in Room' },
  deleteRoom: { id: 'app.GuestsSelector.deleteRoom', defaultMessage: 'Delete Room' },
  adults: { id: 'GuestHandler.adults', defaultMessage: 'Adults' },
  children: { id: 'GuestHandler.children', defaultMessage: 'Children' },
  specifyAgeOfChildren: {
    id: 'GuestHandler.specifyAgeOfChildren',
    defaultMessage: 'Please indicate age of children (age at check-out date)',
  },
  childLabel: { id: 'GuestHandler.childLabel', defaultMessage: 'Child {index}' },
  childAgeUnderOne: { id: 'GuestHandler.childAgeUnderOne', defaultMessage: 'Under {age} year old' },
  childAgeOne: { id: 'GuestHandler.childAgeOne', defaultMessage: '{age} year old' },
  childAgeOverOne: { id: 'GuestHandler.childAgeOverOne', defaultMessage: '{age} years old' },
  add: { id: 'app.GuestsSelector.add', defaultMessage: 'Add another room' },
  clear: { id: 'app.GuestsSelector.clear', defaultMessage: 'Clear' },
  save: { id: 'app.GuestsSelector.save', defaultMessage: 'Save' },
} satisfies Record<string, MessageDescriptor>
