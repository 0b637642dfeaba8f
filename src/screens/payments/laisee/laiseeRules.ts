import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { DEFAULT_LAISEE_COVER_ID } from '#/domain/payments/laisee/laiseeCovers';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';

export const MAX_GREETING_LENGTH = 40;

export const NEW_LAISEE = { coverId: DEFAULT_LAISEE_COVER_ID, message: '', isPair: false };

export const isPairKey = (imageKey: string) => imageKey.includes('Pair');

export const canBeLaisee = (data: PaymentData): boolean =>
  data.currency === PaymentCurrency.Hkd && !data.isMerchantParticipant && !data.isFromQRCode;

/** The details then lead to the choice of a cover, not to the confirmation. */
export const isMeantAsLaisee = (data: PaymentData): boolean => data.laisee !== undefined && canBeLaisee(data);
