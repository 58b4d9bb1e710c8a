/** For the answer to a changed setting. A server that says nothing of `success` has saved it. */
export function throwIfRefused(answer: { success: boolean | null; message?: string | null }) {
  if (answer.success === false) throw new Error(answer.message ?? 'Not saved')
}
