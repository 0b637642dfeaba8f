import '../../payees/banks/texts';
import { DEFAULT_BANK_CODE } from '../../payees/banks/bankCodes';

export const DEFAULT_BANK = { key: DEFAULT_BANK_CODE, infoText: 'payment.bankCodes.defaultBank' } as const;

export const KIV_ICON = { image: 'kivLogoWhiteBlue', style: { width: 30, height: 10 } } as const;
