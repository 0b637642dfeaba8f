/** The `overflow` that cuts off what reaches over a view's edge. */
export const CLIPPED = 'hidden';
