/** The `autoComplete` of a secret, which the phone neither stores nor fills in. */
export const NEVER_STORED = 'off';
