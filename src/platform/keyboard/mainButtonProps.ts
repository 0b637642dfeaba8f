/** Marks a page's main button for the Enter key of a browser. A phone's keyboard has a key of its own. */
export const mainButtonProps: object = {};
