/** A phone has a back button or a gesture in place of the key. */
export const onEscape = (_act: () => void) => () => {};
