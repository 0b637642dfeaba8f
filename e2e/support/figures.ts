/** The ledger's "1234.50" as the screen writes it. */
export const written = (amount = '', currency = 'HKD') => `${amount.replace(/\B(?=(\d{3})+\.)/g, ',')} ${currency}`;

export const ANY_AMOUNT = /\d\.\d\d(?!%)/;
