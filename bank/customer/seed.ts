/*
 * Fills the bank’s state with its cast of customers. Each starts as the same ordinary customer,
 * varied by name and position, and then gets the differences listed for that name, if there are
 * any. The records are stored by id, next to an empty store for profile edits. Addresses and the
 * occupation are copied from the constants, so that editing one customer in place doesn’t change
 * another.
 */
import { setCustomerFlag } from '../base/flags.ts';
import type { Bank } from '../frame/bank.ts';
import { DAY, later } from '../frame/time.ts';
import { CAST, CAST_NAMES, type CastName } from './cast.ts';
import type { Address, Customer, Occupation } from './customer.ts';

/**
 * Flat and floor are missing here because they are added for each customer.
 */
const HOME: Address = {
  sourceType: 'KIV_DATASET',
  countryCodeISO2: 'HK',
  block: '2',
  buildingId: 'address-2',
  estateName: 'Harbour Lights',
  streetNumber: '18',
  streetOrVillageName: 'Java Road',
  subdistrict: 'NORTH_POINT',
  district: 'EASTERN',
  region: 'HONG_KONG_ISLAND',
};

const OFFICE: Address = {
  sourceType: 'MANUAL',
  countryCodeISO2: 'HK',
  floor: '21',
  buildingName: 'Lantern Centre',
  streetNumber: '77',
  streetOrVillageName: 'Hoi Yuen Road',
  subdistrict: 'KWUN_TONG',
  district: 'KWUN_TONG',
  region: 'KOWLOON',
};

const SHENZHEN_HOME: Address = {
  sourceType: 'RAW',
  countryCodeISO2: 'CN',
  unstructuredAddress: 'Room 1203, 66 Keyuan Road, Nanshan',
  district: 'SHENZHEN',
  region: 'GUANGDONG',
  postalCode: '518057',
};

const OCCUPATION: Occupation = {
  status: 'EMPLOYED',
  sector: 'MEDIA',
  avgMonthlyIncome: '32000',
  avgMonthlyIncomeCurrency: 'HKD',
  companyOrEmployer: 'Paper Lantern Studio',
};

/**
 * Typed by cast name, so a new member without a birthday fails the type check.
 */
const BIRTHDAYS: Record<CastName, string> = {
  ada: '1991-05-14',
  ben: '2001-09-02',
  carmen: '1979-11-23',
  daniel: '1985-02-08',
  emily: '1994-07-30',
  frankie: '1998-12-01',
  grace: '1972-04-17',
  henry: '1992-03-15',
  iris: '2000-06-21',
};

/**
 * The position in the cast keeps floors and phone numbers apart: position 0 lives on floor 11 with
 * number 55500101, position 3 on floor 14 with 55500104.
 */
function ordinaryCustomer(shortName: CastName, position: number, now: Date): Customer {
  const { id, firstName, lastName, chineseName, idCardNumber } = CAST[shortName];
  const address = { ...HOME, flat: 'B', floor: String(11 + position) };
  // The mailing address is a second copy, so that it can be edited without moving the home. Even
  // where pushes are enabled, no phone is registered to get them yet.
  return {
    id,
    shortName,
    extendedStatus: 'ACTIVE',
    firstName,
    lastName,
    chineseName,
    nickname: firstName,
    dateOfBirth: BIRTHDAYS[shortName],
    idCardNumber,
    idType: 'HKID',
    idIssuingCountry: 'HK',
    email: `${firstName}.${lastName}@example.com`.toLowerCase(),
    emailVerified: true,
    emailInvalid: false,
    emailVerificationRequirements: { isRequired: false },
    phoneNumber: { countryCode: '+852', number: String(55500101 + position) },
    phoneNumberInvalid: false,
    residentialAddress: address,
    mailingAddress: { ...address },
    nationalities: ['HK'],
    countryOfBirth: 'HK',
    placeOfBirth: 'Hong Kong',
    usCitizenOrGreenCardHolder: false,
    taxInfo: [{ country: 'HK', taxId: idCardNumber, providedByCustomer: false }],
    occupation: { ...OCCUPATION },
    preferences: {
      locale: 'en-US',
      pushEnabled: shortName !== 'ben' && shortName !== 'grace',
      marketingConsents: { sms: true, phoneCalls: false, push: true, email: true, directMail: false },
      marketingOptOutReasons: [],
    },
    pushNotification: null,
    personalDetailsConfirmations: [],
    offboardings: [],
    reverseConsentVersion: '1',
    onboardedAt: later(now, -450 * DAY),
  };
}

/**
 * These replace whole fields, which is why ada’s tax list repeats the Hong Kong record. Henry’s
 * tax record is for CN because both his addresses are there, and without it the tax rules would
 * report an undeclared residency.
 */
const differences = (now: Date): Partial<Record<CastName, Partial<Customer>>> => ({
  ada: {
    mailingAddress: { ...OFFICE },
    taxInfo: [
      { country: 'HK', taxId: CAST.ada.idCardNumber, providedByCustomer: false },
      { country: 'GB', taxId: '1234567890', providedByCustomer: true },
      { country: 'JP', reason: 'I have not been issued a tax number.', providedByCustomer: true },
    ],
  },
  ben: { onboardedAt: later(now, -8 * DAY), emailVerified: false },
  grace: { onboardedAt: '2022-03-09T03:20:00.000Z' },
  henry: {
    idType: 'CNID',
    idIssuingCountry: 'CN',
    nationalities: ['CN'],
    countryOfBirth: 'CN',
    placeOfBirth: 'Shenzhen, Guangdong, China',
    residentialAddress: { ...SHENZHEN_HOME },
    mailingAddress: { ...SHENZHEN_HOME },
    taxInfo: [{ country: 'CN', taxId: CAST.henry.idCardNumber, providedByCustomer: false }],
    occupation: {
      ...OCCUPATION,
      jobTitle: 'Designer',
      employmentLocation: 'HK',
      totalYearsOfWorkExperience: 'FIVE_TO_LESS_THAN_TEN',
    },
  },
  iris: { extendedStatus: 'SUBMITTED', nickname: null, onboardedAt: null },
});

/**
 * Customers and profile edits already in the state are replaced, not merged.
 */
export function seed(bank: Bank): void {
  // Read once, so that the onboarding times of all customers count back from the same moment.
  const now = bank.clock.now();
  // The differences come last and so win. A name without an entry spreads undefined, which adds
  // nothing.
  const customers = CAST_NAMES.map((name, position) => ({
    ...ordinaryCustomer(name, position, now),
    ...differences(now)[name],
  }));
  bank.state.customers = Object.fromEntries(customers.map((customer) => [customer.id, customer]));
  // Contact codes and staged changes are written into these two, so they must exist before the
  // first edit.
  bank.state.profileEdits = { contacts: {}, staged: [] };
  // Set by customer id and not as one of the differences, just as the featureFlags resolver looks
  // flags up by id.
  setCustomerFlag(bank, CAST.carmen.id, 'metal_card_replacement_to_plastic_card', true);
}
