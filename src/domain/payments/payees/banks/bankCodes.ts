export const KORVEL_BANK_CODE = '999';
export const KORVEL_BRANCH_CODE = '001';
export const KORVEL_BANK_NAME = 'Kiv Bank';
export const KORVEL_BANK = { bankCode: KORVEL_BANK_CODE, bankName: KORVEL_BANK_NAME } as const;

/** Stands for whichever bank the payee has chosen to be paid at. It is never looked up. */
export const DEFAULT_BANK_CODE = 'DFB';
export const DEFAULT_CROSS_BORDER_BANK_CODE = 'CB_DFB';

export const isKorvelBankCode = (bankCode: string | null | undefined) => bankCode === KORVEL_BANK_CODE;
