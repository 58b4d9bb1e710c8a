import { fireEvent, screen } from '@testing-library/react-native'
import { type Network } from './network'

/** Replaces the texts of inputs, each named by its label. */
export async function fillIn(texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) {
    await fireEvent.changeText(await screen.findByLabelText(label), text)
  }
}

export const pressEnterIn = (label: string) =>
  fireEvent(screen.getByLabelText(label), 'submitEditing')

/** The variables of the operations that have asked for this field, oldest first. */
export function sentTo(field: string, { operations }: Network) {
  return operations
    .filter(({ query }) => String(query).includes(`${field}(`))
    .map(({ variables }) => variables)
}

/** From now on the backend says this, whatever it is asked: what the embedded one never would. */
export function answerWith({ backend }: Network, answer: object) {
  jest.spyOn(backend, 'execute').mockResolvedValue(answer)
}
