/** The pause in typing, in milliseconds, after which a search or a check runs. */
export const DEBOUNCE_TIME = 300;
