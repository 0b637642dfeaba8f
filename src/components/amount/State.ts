/** The colour in which an amount is drawn. */
export const State = { DEFAULT: 0, WHITE: 1, DISABLED: 2, GREEN: 3 } as const;
export type State = (typeof State)[keyof typeof State];
