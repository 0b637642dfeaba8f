/** The post's slug. */
export const KIV_PLUS_VOUCHER_POST = 'KIV_PLUS_COFFEE_VOUCHER';
