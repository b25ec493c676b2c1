const NO_FIGURE = /^(NaN|-?Infinity)$/;

/**
 * A service that has divided by zero writes the result as a text, which no reader of a number expects. Here it counts as
 * missing.
 */
export function withoutBrokenFigures<Answer>(answer: Answer): Answer {
  const text = JSON.stringify(answer);
  if (!/"(NaN|-?Infinity)"/.test(text)) return answer;
  return JSON.parse(text, (_, value) => (typeof value === 'string' && NO_FIGURE.test(value) ? null : value));
}
