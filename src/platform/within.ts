/** Phones wait for an answer without end. This promise is rejected when there is none in time. */
export function within<Answer>(time: number, answer: Promise<Answer>) {
  return new Promise<Answer>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('time limit exceeded')), time)
    answer.then(resolve, reject).finally(() => clearTimeout(timer))
  })
}
