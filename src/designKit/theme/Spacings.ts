export const Spacings = { ZERO: 0, XXS: 2, XS: 4, S: 8, SM: 12, M: 16, ML: 20, L: 24, XL: 32, XXL: 40 } as const;

/** A step of the scale by name, or a number of points. */
export type Spacing = keyof typeof Spacings | number;
