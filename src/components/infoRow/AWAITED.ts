/** Stands for a value that is on its way, so that its row has its room from the start. */
export const AWAITED = '\u00a0';
