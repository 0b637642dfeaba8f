/** A phone has no keys that press a button. */
export const holdKeys = () => () => {};
