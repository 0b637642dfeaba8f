/**
 * After "off", browsers still offer to store a password. They would fill it in for whoever opens the page next, and the
 * last digit logs in by itself.
 */
export const NEVER_STORED = 'one-time-code';
