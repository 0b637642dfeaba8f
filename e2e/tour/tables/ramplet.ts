/*
 * Describes stops around new-fund enrolments. Ids are looked up in the bank when a stop's params
 * function is called, so they follow the state of the moment. The step lists build on one another,
 * from filling the form to confirming it.
 */
import { enrolmentsOf } from '../../../bank/deposits/ramplet.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const within = 'CasaNewFundStack';
/**
 * Takes the first enrolment with that status and falls back to an empty id instead of throwing.
 */
const idOf = ({ bank, customerId }: Setting, status: string) =>
  enrolmentsOf(bank, customerId).find((enrolment) => enrolment.status === status)?.id ?? '';
const fillIn = [
  { press: 'accounts.newFunds.detail.join' },
  { fill: 'accounts.newFunds.registration.amount', with: '12000' },
] as const;
/**
 * The last stop picks steps by position: `slice(2)` leaves only next and confirm, so a step added
 * to `fillIn` shifts it.
 */
const confirm = [...fillIn, { press: 'common.cta.next' }, { press: 'common.cta.confirm' }] as const;

export const tour: Tour = [
  { route: 'CasaNewFundDetail', within },
  { route: 'CasaNewFundDirect', within, params: { initDenomination: 'USD' } },
  { route: 'CasaNewFundEnrolment', within, params: (setting) => ({ targetId: idOf(setting, 'ACTIVE') }) },
  { route: 'CasaNewFundSummary', within, params: (setting) => ({ id: idOf(setting, 'COMPLETED') }) },
  { route: within, customer: 'ben', steps: [...fillIn], reaches: 'CasaNewFundRegistration' },
  { route: within, customer: 'ben', steps: [...confirm], reaches: 'CasaNewFundSuccess' },
  {
    route: within,
    customer: 'ben',
    steps: [
      fillIn[0],
      { ...fillIn[1], with: '5555' },
      ...confirm.slice(2),
      { see: 'errors.ERR_DEP_NEW_FUND_001.title' },
    ],
    reaches: 'CasaNewFundRegistrationLoading',
  },
];
