/*
 * Puts an existing customer into a named situation, such as a dormant account or a missing phone
 * number. Each entry works out the fields that differ from the customer and the bank’s clock, and
 * applying it writes these over the record. Everything else stays, so scenarios applied one after
 * another add up.
 */
import { randomUUID } from 'node:crypto';
import type { Bank } from '../frame/bank.ts';
import type { Scenario } from '../frame/domain.ts';
import { addMonths } from '../frame/time.ts';
import type { Customer, PersonalDetailsConfirmation } from './customer.ts';

type Change = (customer: Customer, bank: Bank) => Partial<Customer>;

/**
 * Takes the group first, so that the two helpers below need only a name, a description and a
 * change.
 */
const scenario = (group: string) => (name: string, description: string, change: Change) => ({
  name,
  group,
  description,
  apply(bank: Bank, customer: Customer) {
    // The merge is shallow: a nested object or list replaces the former one whole, so a change has
    // to carry along what should remain of it.
    Object.assign(customer, change(customer, bank));
  },
});

const task = scenario('Tasks at the next login');
const profile = scenario('Profile');

/**
 * An earlier request from the same source is replaced by an open one with a new id, so applying a
 * scenario twice doesn’t ask twice. Requests from other sources stay.
 */
function askToConfirm(customer: Customer, source: PersonalDetailsConfirmation['source']) {
  const others = customer.personalDetailsConfirmations.filter((entry) => entry.source !== source);
  return {
    personalDetailsConfirmations: [...others, { id: randomUUID(), source, confirmedAt: null }],
  };
}

/**
 * A raw address in Hong Kong is what address cleansing looks for. Of the two texts used below,
 * “Flat 7, 23/F, Blk 2, …” fits its pattern, while “House 9, …” doesn’t and so gets no suggestion.
 * The mailing address is left alone.
 */
const withOldAddress =
  (unstructuredAddress: string): Change =>
  (customer) => ({
    ...askToConfirm(customer, 'ADDRESS_CLEANSING'),
    residentialAddress: { sourceType: 'RAW', countryCodeISO2: 'HK', unstructuredAddress },
  });

/**
 * The extra month puts the birthday safely in the past: for 62 it goes back 12 × 62 + 1 = 745
 * months, which is 62 years and one month.
 */
const aged =
  (years: number): Change =>
  (_, bank) => ({ dateOfBirth: addMonths(bank.clock.today(), -12 * years - 1) });

/**
 * Under the tax rules, “lives-abroad” lacks a record for SG. “us-national” brings its US record
 * along, so what remains open there is the unanswered question. It also drops an earlier US record
 * and repeated nationalities, so it can be applied twice.
 */
export const scenarios: Scenario[] = [
  task('no-phone', 'No phone number is on record.', () => ({ phoneNumber: null })),
  task('bad-phone', 'The phone number must be verified.', () => ({ phoneNumberInvalid: true })),
  task('bad-email', 'The e-mail address must be replaced.', () => ({
    emailInvalid: true,
    emailVerified: false,
  })),
  task('unverified-email', 'The e-mail address must be verified.', () => ({
    emailVerified: false,
    emailVerificationRequirements: { isRequired: true },
  })),
  task('retake', 'The application must be taken again.', (customer) => askToConfirm(customer, 'RETAKE')),
  task('dormant', 'The account is dormant and has no phone number.', (customer) => ({
    ...askToConfirm(customer, 'DORMANCY'),
    phoneNumber: null,
  })),
  task('dormant-with-phone', 'The account is dormant, and keeps its phone number.', (customer) =>
    askToConfirm(customer, 'DORMANCY'),
  ),
  task(
    'address-migration',
    'An old address must be confirmed in its new form.',
    withOldAddress('Flat 7, 23/F, Blk 2, Camellia Garden, Shatin'),
  ),
  task(
    'address-migration-unknown',
    'An old address must be confirmed, and the bank cannot place it.',
    withOldAddress('House 9, Sheung Yeung Village, Sai Kung'),
  ),
  profile('aged-62', 'The customer is 62.', aged(62)),
  profile('aged-65', 'The customer is 65.', aged(65)),
  profile('lives-abroad', 'Lives in Singapore, without a tax record for it.', () => ({
    residentialAddress: {
      sourceType: 'RAW',
      countryCodeISO2: 'SG',
      unstructuredAddress: '12 Orchid Walk, #08-01',
      postalCode: '238801',
    },
  })),
  profile('us-national', 'A US national who has not answered the US question.', (customer) => ({
    nationalities: [...new Set([...customer.nationalities, 'US'])],
    usCitizenOrGreenCardHolder: null,
    taxInfo: [
      ...customer.taxInfo.filter(({ country }) => country !== 'US'),
      { country: 'US', taxId: '900700001', providedByCustomer: true },
    ],
  })),
  profile('closing', 'The customer has begun to close the account.', () => ({
    offboardings: [
      {
        id: randomUUID(),
        status: 'CREATED',
        initiationType: 'VOLUNTARY',
        hasCardBlocked: false,
        reason: { predefinedReason: 'dontNeedKivAnymore', customReason: null },
      },
    ],
  })),
];
