/** The side that a step slides to: left when the flow moves on, right when it goes back. */
export const Directions = { LEFT: 'LEFT', RIGHT: 'RIGHT' } as const;
export type Directions = (typeof Directions)[keyof typeof Directions];
