import type { TErrorsMap } from '#/core/errors/ErrorDefinition';
import { CardsErrorCodes } from './CardsErrorCodes';
import './texts';

export const CardsErrors: TErrorsMap = {
  [CardsErrorCodes.WrongActivationCode]: {
    titleTransKey: 'errors.ERR_CARD_102.title',
    descriptionTransKey: 'errors.ERR_CARD_102.description',
  },
  [CardsErrorCodes.WeakPin]: {
    titleTransKey: 'errors.ERR_CARD_103.title',
    descriptionTransKey: 'errors.ERR_CARD_103.description',
  },
  [CardsErrorCodes.CardRetired]: {
    titleTransKey: 'errors.ERR_CARD_104.title',
    descriptionTransKey: 'errors.ERR_CARD_104.description',
  },
  [CardsErrorCodes.AlertUnanswered]: {
    titleTransKey: 'errors.ERR_CARD_108.title',
    descriptionTransKey: 'errors.ERR_CARD_108.description',
  },
  [CardsErrorCodes.AccountCloses]: {
    titleTransKey: 'errors.ERR_CARD_109.title',
    descriptionTransKey: 'errors.ERR_CARD_109.description',
  },
  [CardsErrorCodes.NoRenewalOpen]: {
    titleTransKey: 'errors.ERR_CARD_203.title',
    descriptionTransKey: 'errors.ERR_CARD_203.description',
  },
  [CardsErrorCodes.FeeChanged]: {
    titleTransKey: 'errors.ERR_CARD_206.title',
    descriptionTransKey: 'errors.ERR_CARD_206.description',
  },
  [CardsErrorCodes.CannotSwitchAccount]: {
    titleTransKey: 'errors.ERR_CARD_105.title',
    descriptionTransKey: 'errors.ERR_CARD_105.description',
  },
};
