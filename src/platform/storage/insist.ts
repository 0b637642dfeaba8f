/**
 * A busy phone may refuse once, or answer that it has nothing. That should keep nobody out, and what isn't known of an
 * order could be paid twice.
 */
export const insist = <Result>(ask: () => Promise<Result>): Promise<Result> =>
  ask().then((answer) => (answer === null ? ask().catch(() => answer) : answer), ask);
