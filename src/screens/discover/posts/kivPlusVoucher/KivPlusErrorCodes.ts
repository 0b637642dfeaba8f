/**
 * Thrown when the bank's answer to a redemption has no data.
 */
export const KivPlusErrorCodes = { generic: 'ERR_KIV_PLUS_001' } as const;
