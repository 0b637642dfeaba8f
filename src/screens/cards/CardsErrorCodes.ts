export const CardsErrorCodes = {
  CardReplacementInterruption: 'ERR_CARD_101',
  WrongActivationCode: 'ERR_CARD_102',
  WeakPin: 'ERR_CARD_103',
  CardRetired: 'ERR_CARD_104',
  CannotSwitchAccount: 'ERR_CARD_105',
  AlertUnanswered: 'ERR_CARD_108',
  AccountCloses: 'ERR_CARD_109',
  NoRenewalOpen: 'ERR_CARD_203',
  FeeChanged: 'ERR_CARD_206',
} as const;
export type CardsErrorCodes = (typeof CardsErrorCodes)[keyof typeof CardsErrorCodes];
