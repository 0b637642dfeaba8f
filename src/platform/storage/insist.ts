/** A busy phone may refuse once. That should keep nobody out, and what isn't known of an order could be paid twice. */
export const insist = <Result>(ask: () => Promise<Result>): Promise<Result> => ask().catch(ask);
