import '../texts';
import type { TextKey } from '#/core/texts/defineTexts';

export const REFUSAL_CODE = 'ERR_INS_001';

const TEXTS: Readonly<Record<string, TextKey>> = {
  AGE: 'insurance.refusal.AGE',
  IDENTITY_DOCUMENT: 'insurance.refusal.IDENTITY_DOCUMENT',
  OCCUPATION: 'insurance.refusal.OCCUPATION',
  ALREADY_COVERED: 'insurance.refusal.ALREADY_COVERED',
  HOME_COVERED: 'insurance.refusal.HOME_COVERED',
  MAINTENANCE: 'insurance.refusal.MAINTENANCE',
  INSUFFICIENT_FUNDS: 'insurance.refusal.INSUFFICIENT_FUNDS',
  CREDIT_ON_HOLD: 'insurance.refusal.CREDIT_ON_HOLD',
  PRICE_CHANGED: 'insurance.refusal.PRICE_CHANGED',
  PAYMENT_METHOD_NOT_OFFERED: 'insurance.refusal.PAYMENT_METHOD_NOT_OFFERED',
  REJECTED: 'insurance.refusal.REJECTED',
  COVER_DATES: 'insurance.refusal.COVER_DATES',
  ADDRESS: 'insurance.refusal.ADDRESS',
  TRAVELLER_NAME: 'insurance.refusal.traveller',
  TRAVELLER_BIRTH_DATE: 'insurance.refusal.traveller',
  TRAVELLER_DOCUMENT: 'insurance.refusal.traveller',
};

export const getRefusalText = (reason: string): TextKey => TEXTS[reason] ?? 'insurance.refusal.other';
