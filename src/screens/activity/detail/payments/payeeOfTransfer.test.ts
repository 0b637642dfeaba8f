/*
 * Checks which address getUnsavedPayee picks for a transfer, and when it gives no payee at all.
 * Each case varies one complete record, so a result can be traced to the few fields it changes.
 * The cases cover a phone number, an account with a bank code, and a bank found through its BIC.
 */
import {
  ActivityFpsPaymentTransactionCounterPartyIdentifierType,
  ActivityMovement,
  ActivityStatus,
} from '#/core/graphql/schema.generated';
import type { TransferRecord } from './payeeOfTransfer';
import { getUnsavedPayee } from './payeeOfTransfer';

/**
 * Has every address field set to null, which makes it the case without a payee. The others spread
 * it first and then override what they need.
 */
const fps = {
  __typename: 'ActivityFpsPaymentTransaction',
  id: 'one',
  timestamp: null,
  category: 'PeerTransfer',
  movement: ActivityMovement.Debit,
  amount: 1,
  currencyCode: 'HKD',
  status: ActivityStatus.Completed,
  account: null,
  counterPartyName: 'Lau Ka Ho',
  counterPartyDisplayName: 'Ka Ho',
  counterPartyIdentifier: null,
  payeeId: null,
  counterPartyBankAccountNumber: null,
  counterPartyBankName: null,
  counterPartyBankCode: null,
  counterPartyBIC: null,
  referenceNumber: 'KV1',
  merchantReferenceNumber: null,
  message: null,
  failureReason: null,
  purpose: null,
  laisee: null,
  splitPurchaseEligibility: null,
} as const;

const byPhone = {
  counterPartyIdentifier: {
    __typename: 'ActivityCounterPartyIdentifier',
    identifierType: ActivityFpsPaymentTransactionCounterPartyIdentifierType.Phone,
    identifierValue: '+852 55500202',
  },
} as const;
const byAccount = { counterPartyBankAccountNumber: '620481137', counterPartyBankName: 'Peak Savings Bank' };
/**
 * The BIC is held in parts. PEAK, HK and HH together match the start of PEAKHKHHXXX, whose last
 * three characters name a branch, whereas ELSEHKHH matches no entry.
 */
const banks = [
  {
    bankCode: '802',
    bankName: '',
    supportedCurrencies: [],
    bankBic: { institutionCode: 'PEAK', countryCode: 'HK', locationCode: 'HH' },
  },
];
/**
 * Leaves out the holder's name, because toMatchObject checks just the fields listed.
 */
const account = { accountNumber: '620481137', bankCode: '802' };

// Where a record has both an account and a phone number, the expected null phone number proves
// that the two are not combined.
test.each<[string, TransferRecord, object | undefined]>([
  ['no address', fps, undefined],
  [
    'a phone number',
    { ...fps, ...byPhone },
    { phoneNumber: { countryCode: '+852', number: '55500202' }, account: null },
  ],
  [
    'an account before a phone number',
    { ...fps, ...byPhone, ...byAccount, counterPartyBankCode: '802' },
    { account, phoneNumber: null },
  ],
  ['an account at a bank known by its BIC', { ...fps, ...byAccount, counterPartyBIC: 'PEAKHKHHXXX' }, { account }],
  ['never an account at an unknown bank', { ...fps, ...byAccount, counterPartyBIC: 'ELSEHKHH' }, undefined],
])('paying again goes to %s', (_, record, expected) => {
  const payee = getUnsavedPayee(record, banks);
  // toMatchObject needs an object to compare with, so the cases without a payee get their own
  // check.
  if (expected) expect(payee).toMatchObject(expected);
  else expect(payee).toBeUndefined();
});
