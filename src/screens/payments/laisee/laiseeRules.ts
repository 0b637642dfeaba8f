import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { DEFAULT_LAISEE_COVER_ID } from '#/domain/payments/laisee/laiseeCovers';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';

export const MAX_GREETING_LENGTH = 40;

export const NEW_LAISEE = { coverId: DEFAULT_LAISEE_COVER_ID, message: '', isPair: false };

/** A laisee is sent at once, with its greeting as the only message. What was planned before is kept for a change of mind. */
export const asLaisee = (data: PaymentData): Partial<PaymentData> => ({
  laisee: NEW_LAISEE,
  description: '',
  dateToTransfer: undefined,
  frequency: undefined,
  recurringEndCondition: undefined,
  beforeLaisee: {
    description: data.description,
    dateToTransfer: data.dateToTransfer,
    frequency: data.frequency,
    recurringEndCondition: data.recurringEndCondition,
  },
});

export const asTransfer = ({ beforeLaisee }: PaymentData): Partial<PaymentData> => ({
  ...beforeLaisee,
  laisee: undefined,
  beforeLaisee: undefined,
});

export const isPairKey = (imageKey: string) => imageKey.includes('Pair');

export const canBeLaisee = (data: PaymentData): boolean =>
  data.currency === PaymentCurrency.Hkd && !data.isMerchantParticipant && !data.isFromQRCode;

/** The details then lead to the choice of a cover, not to the confirmation. */
export const isMeantAsLaisee = (data: PaymentData): boolean => data.laisee !== undefined && canBeLaisee(data);
