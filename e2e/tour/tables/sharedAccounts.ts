/*
 * Follows shared accounts from the home screen to an account's detail and through the opening
 * flow. Opening screens are entered directly, with params standing for what earlier pages would
 * have collected, so no stop has to play the whole flow.
 */
import { CAST } from '../../../bank/customer/cast.ts';
import { sharedAccountsOf } from '../../../bank/sharedAccounts/stakes.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const within = 'SharedAccountOpeningStack';
/**
 * Only accounts the customer has joined count, and the first of them is taken; with none the id is
 * empty.
 */
const family = ({ bank, customerId }: Setting) => ({
  sharedAccountId: sharedAccountsOf(bank, customerId, ['JOINED'])[0]?.id ?? '',
});
const account = { nickname: 'Flatmates', backgroundPattern: 'SharedAccount2' };
/**
 * Two kinds of invitee: one known only from the phone book, and one who is a customer, whose id
 * comes from the cast.
 */
const contacts = [
  { phoneNumber: { countryCode: '+44', number: '7700900123' }, phoneBookName: 'Oliver Grant', prospectName: 'Oliver' },
  {
    phoneNumber: { countryCode: '+852', number: '55500104' },
    customerId: CAST.daniel.id,
    lastName: 'Ho',
    firstName: 'Daniel',
  },
];
/**
 * Base of three stops. An override such as the nickname route has to follow the spread, or this
 * route would win.
 */
const review = { route: 'SharedAccountOpeningReview', within, params: { ...account, contacts } } as const;

export const tour: Tour = [
  { route: 'SharedAccountHome' },
  { route: 'SharedAccountHome', steps: [{ press: /Trip/ }], reaches: 'SharedAccountInvitation' },
  { route: 'SharedAccountHome', steps: [{ press: /Cousin Ben/ }], reaches: 'SharedAccountApproval' },
  { route: 'SharedAccountDetail', within: 'SharedAccountDetailStack', params: family },
  {
    route: 'SharedAccountDetail',
    within: 'SharedAccountDetailStack',
    params: family,
    steps: [{ press: /Ka Ho/ }],
    reaches: 'SharedAccountStakeholderDetail',
  },
  { route: 'SharedAccountOpeningName', within },
  { route: 'SharedAccountOpeningIcon', within, params: { name: account.nickname } },
  { route: 'SharedAccountOpeningChooseInvitees', within, params: account },
  { ...review, route: 'SharedAccountOpeningNickname' },
  review,
  {
    ...review,
    steps: [{ press: 'accounts.sharedAccount.card.open' }, { press: 'common.cta.confirm' }],
    reaches: 'SharedAccountOpeningSuccess',
  },
];
