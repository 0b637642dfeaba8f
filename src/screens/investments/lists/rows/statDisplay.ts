/** The figure beside the price that the rows of a list show. */
export const StatDisplayOption = { PERCENTAGE_CHANGE: 'PERCENTAGE_CHANGE', NET_CHANGE: 'NET_CHANGE' } as const;
export type StatDisplayOption = (typeof StatDisplayOption)[keyof typeof StatDisplayOption];
