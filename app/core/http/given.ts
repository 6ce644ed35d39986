/** An answer without content is a failure: `this.api.getPlan(number).pipe(map(given))`. */
export function given<Answer extends object>(answer: Answer | null): Answer {
  if (!answer || typeof answer !== 'object') throw new Error('The answer is empty');
  return answer;
}
