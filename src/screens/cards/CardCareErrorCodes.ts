export const CardCareErrorCodes = {
  FeeNotCovered: 'ERR_CARD_201',
  OrderedToday: 'ERR_CARD_202',
  CannotInvite: 'ERR_CARD_204',
  InviteeChanged: 'ERR_CARD_207',
  NotForSubscriptions: 'ERR_CARD_205',
} as const;
