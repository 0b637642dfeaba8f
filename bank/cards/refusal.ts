import { refusals } from '../frame/BankError.ts';

export const refusal = refusals({
  CardReplacementInterruption: ['ERR_CARD_101', 'The card is ordered, but the order was not finished.'],
  WrongActivationCode: ['ERR_CARD_102', 'This is not the activation code of the card.'],
  WeakPin: ['ERR_CARD_103', 'The PIN is too easy to guess.'],
  CardRetired: ['ERR_CARD_104', 'The card is blocked for good.'],
  CannotSwitchAccount: ['ERR_CARD_105', 'The card cannot spend from this account.'],
  CardNotInUse: ['ERR_CARD_107', 'The card is locked or not activated.'],
  AlertUnanswered: ['ERR_CARD_108', 'The customer has not yet said whether a suspicious payment was theirs.'],
  AccountCloses: ['ERR_CARD_109', 'The account is being closed.'],
  Unreadable: ['ERR_CARD_106', 'What was sent cannot be decrypted.'],
  FeeNotCovered: ['ERR_CARD_201', 'The main account does not cover the fee.'],
  OrderedToday: ['ERR_CARD_202', 'A card has already been ordered today.'],
  NoRenewalOpen: ['ERR_CARD_203', 'The card is not due for renewal.'],
  CannotInvite: ['ERR_CARD_204', 'This person cannot be invited on this account.'],
  FeeChanged: ['ERR_CARD_206', 'The card costs more than the customer was told.'],
  InviteeChanged: ['ERR_CARD_207', 'The number now leads to somebody else than the account holder was shown.'],
  NotForSubscriptions: ['ERR_CARD_205', 'The card must be in use and spend from the credit account.'],
});
