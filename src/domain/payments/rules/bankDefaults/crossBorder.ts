import '../../payees/banks/texts';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { DEFAULT_CROSS_BORDER_BANK_CODE } from '../../payees/banks/bankCodes';

export const DEFAULT_BANK = {
  key: DEFAULT_CROSS_BORDER_BANK_CODE,
  infoText: 'payment.bankCodes.crossBorder.defaultBank',
  description: 'payment.bankCodes.crossBorder.defaultBank.description',
} as const;

export const SUPPORT_CURRENCIES: readonly CurrencyCode[] = [CurrencyCode.CNY];
