import { randomUUID } from 'node:crypto';
import type { Customer } from '../customer/customer.ts';
import { invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import { type Application, newApplication } from './applications.ts';

/** Until a document has been read. */
const UNKNOWN_BIRTHDAY = '1900-01-01';

const MAX_UNBEGUN = 500;

/** Nobody needs a login to apply, so whoever has neither bound a phone nor said anything makes way, the oldest first. */
function makeRoom({ state }: Bank): void {
  const unbegun = Object.values(state.customers).filter(
    ({ id, extendedStatus, phoneNumber, idCardNumber }) =>
      extendedStatus === 'CREATED' && !phoneNumber && !idCardNumber && !state.identity.credentials[id]?.device,
  );
  for (const { id } of unbegun.slice(0, -MAX_UNBEGUN)) {
    for (const records of [state.customers, state.applications, state.identity.credentials]) delete records[id];
  }
}

/** What is known of an applicant before the first question. */
export const blankAnswers = () => ({
  residentialAddress: null,
  mailingAddress: null,
  nationalities: [],
  countryOfBirth: '',
  placeOfBirth: null,
  usCitizenOrGreenCardHolder: null,
  taxInfo: [],
  occupation: null,
});

/** A customer of whom nothing is known yet but the kind of their identity card. */
export function createApplicant(bank: Bank, journeyType: Application['journeyType'], idType: Customer['idType']) {
  if (journeyType === 'LOAN' && idType !== 'HKID') throw invalidInput('A loan needs a Hong Kong identity card.');
  const customer: Customer = {
    id: randomUUID(),
    shortName: `applicant${Object.keys(bank.state.customers).length + 1}`,
    extendedStatus: 'CREATED',
    firstName: '',
    lastName: '',
    chineseName: null,
    nickname: null,
    dateOfBirth: UNKNOWN_BIRTHDAY,
    idCardNumber: '',
    idType,
    idIssuingCountry: idType === 'HKID' ? 'HK' : 'CN',
    email: '',
    emailVerified: false,
    emailInvalid: false,
    emailVerificationRequirements: { isRequired: false },
    phoneNumber: null,
    phoneNumberInvalid: false,
    ...blankAnswers(),
    preferences: {
      locale: 'en-US',
      pushEnabled: false,
      marketingConsents: { sms: false, phoneCalls: false, push: false, email: false, directMail: false },
      marketingOptOutReasons: [],
    },
    pushNotification: null,
    personalDetailsConfirmations: [],
    offboardings: [],
    reverseConsentVersion: null,
    onboardedAt: null,
  };
  bank.state.customers[customer.id] = customer;
  bank.state.applications[customer.id] = newApplication(journeyType);
  makeRoom(bank);
  return customer;
}
