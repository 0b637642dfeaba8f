/*
 * Maps error codes to the translation keys of the title and description that explain them. Each
 * code is repeated in its keys, so a new code needs an entry here and two texts under matching
 * keys.
 */
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';
import './texts';

const OfferErrorCodes = {
  NotOffered: 'ERR_PCLO_001',
  NotEnrolled: 'ERR_PCLO_002',
  OfferEnded: 'ERR_PCLO_003',
} as const;

export const offerErrors: TErrorsMap = {
  [OfferErrorCodes.NotOffered]: {
    titleTransKey: 'errors.ERR_PCLO_001.title',
    descriptionTransKey: 'errors.ERR_PCLO_001.description',
  },
  [OfferErrorCodes.NotEnrolled]: {
    titleTransKey: 'errors.ERR_PCLO_002.title',
    descriptionTransKey: 'errors.ERR_PCLO_002.description',
  },
  [OfferErrorCodes.OfferEnded]: {
    titleTransKey: 'errors.ERR_PCLO_003.title',
    descriptionTransKey: 'errors.ERR_PCLO_003.description',
  },
};
