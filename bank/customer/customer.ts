import { parsePhoneNumberFromString } from 'libphonenumber-js';
import { languageOf, type Wording } from '../content/DomainContent.ts';
import { unauthenticated } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import type { CustomerYearRange } from '../frame/schema.generated.ts';
import { DAY, later } from '../frame/time.ts';

type Locale = 'en-US' | 'zh-Hant';

export interface PhoneNumber {
  countryCode: string;
  number: string;
}

export interface Address {
  sourceType: 'MANUAL' | 'KIV_DATASET' | 'RAW';
  countryCodeISO2: string;
  flat?: string;
  floor?: string;
  block?: string;
  buildingId?: string;
  buildingName?: string;
  estateName?: string;
  estatePhase?: string;
  streetNumber?: string;
  streetOrVillageName?: string;
  district?: string;
  subdistrict?: string;
  region?: string;
  postalCode?: string;
  unstructuredAddress?: string;
}

export interface Occupation {
  status: string;
  sector?: string;
  subtype?: string;
  avgMonthlyIncome?: string;
  avgMonthlyIncomeCurrency?: string;
  companyOrEmployer?: string;
  jobTitle?: string;
  employmentLocation?: string;
  totalYearsOfWorkExperience?: CustomerYearRange;
  schoolName?: string;
  studyLocation?: string;
  targetedGraduationYear?: number;
}

export interface TaxInfo {
  country: string;
  taxId?: string;
  reason?: string;
  providedByCustomer?: boolean;
}

interface Preferences {
  locale: Locale;
  pushEnabled: boolean;
  marketingConsents: Record<'sms' | 'phoneCalls' | 'push' | 'email' | 'directMail', boolean>;
  marketingOptOutReasons: string[];
  /** When the customer, or whoever held their phone, last chose another language. */
  localeChangedAt?: string;
  cardNamePreference?: 'SURNAME_FIRST' | 'GIVEN_NAME_FIRST';
}

export interface PersonalDetailsConfirmation {
  id: string;
  source: 'DORMANCY' | 'RETAKE' | 'ADDRESS_CLEANSING';
  confirmedAt: string | null;
}

export interface Offboarding {
  id: string;
  status: 'CREATING' | 'CREATED' | 'SUBMITTED' | 'CANCELLED';
  initiationType: 'VOLUNTARY' | 'INVOLUNTARY';
  hasCardBlocked: boolean;
  /** While the customer settles what is left, they get their interest daily. */
  interestPaidOn?: string;
  reason: { predefinedReason: string | null; customReason: string | null } | null;
}

export interface Customer {
  readonly id: string;
  /** What the developer login, the practice page and tests call this customer: "ada". */
  readonly shortName: string;
  extendedStatus: 'CREATED' | 'SUBMITTED' | 'ACTIVE' | 'DENIED' | 'CLOSED';
  firstName: string;
  lastName: string;
  chineseName: string | null;
  nickname: string | null;
  dateOfBirth: string;
  /** As printed on the card: "A123456(3)". */
  idCardNumber: string;
  idType: 'HKID' | 'CNID';
  idIssuingCountry: string;
  email: string;
  emailVerified: boolean;
  /** Somebody else has proved the same address since, such as a partner, and is the one who is paid there. */
  isEmailPaidToOther?: boolean;
  emailInvalid: boolean;
  emailVerificationRequirements: { isRequired: boolean };
  phoneNumber: PhoneNumber | null;
  phoneNumberInvalid: boolean;
  residentialAddress: Address | null;
  mailingAddress: Address | null;
  nationalities: string[];
  countryOfBirth: string;
  placeOfBirth: string | null;
  usCitizenOrGreenCardHolder: boolean | null;
  taxInfo: TaxInfo[];
  occupation: Occupation | null;
  preferences: Preferences;
  pushNotification: { token: string; channel: string } | null;
  personalDetailsConfirmations: PersonalDetailsConfirmation[];
  offboardings: Offboarding[];
  reverseConsentVersion: string | null;
  onboardedAt: string | null;
}

declare module '../frame/domain.ts' {
  interface BankState {
    customers: Record<string, Customer>;
  }
}

/** The customer of the access token. */
export function currentCustomer({ bank, session }: Context): Customer {
  const customer = bank.state.customers[session?.customerId ?? ''];
  if (!customer) throw unauthenticated();
  return customer;
}

export function findCustomerByName(bank: Bank, shortName: string): Customer | undefined {
  return Object.values(bank.state.customers).find((customer) => customer.shortName === shortName);
}

/** Brackets, blanks and case make no difference. */
export function findCustomerByIdNumber(bank: Bank, idNumber: string): Customer | undefined {
  const bare = (text: string) => text.replace(/[\s()]/g, '').toUpperCase();
  // An applicant has no number until their card has been read.
  if (!bare(idNumber)) return undefined;
  return Object.values(bank.state.customers).find((customer) => bare(customer.idCardNumber) === bare(idNumber));
}

/** A couple may share an address. Both get their messages there, but money can go to one of them only. */
export const payableEmailOf = ({ email, emailVerified, isEmailPaidToOther }: Customer) =>
  emailVerified && !isEmailPaidToOther ? email : null;

/**
 * What warns a customer, by SMS or e-mail. In both languages while the one chosen is new: it may not have been the
 * customer who chose it.
 */
export function wordWarning({ clock }: Bank, { preferences }: Customer, { en, zh }: Wording): string {
  const { locale, localeChangedAt = '' } = preferences;
  const words = languageOf(locale) === 'zh' ? [zh, en] : [en, zh];
  return words.slice(0, localeChangedAt > later(clock.now(), -DAY) ? 2 : 1).join(' ');
}

/** Who else has proved the customer’s e-mail address. */
export function findEmailSharer({ state }: Bank, customer: Customer): Customer | undefined {
  const addressOf = ({ email }: Customer) => email.trim().toLowerCase();
  return Object.values(state.customers).find(
    (other) =>
      other !== customer &&
      other.extendedStatus === 'ACTIVE' &&
      other.emailVerified &&
      addressOf(other) === addressOf(customer),
  );
}

/** For an e-mail: of two who share an address, each has to know whom it is about. */
export function addressedTo(bank: Bank, customer: Customer, text: string): string {
  if (!findEmailSharer(bank, customer)) return text;
  const { firstName, preferences } = customer;
  return { en: `For ${firstName}. ${text}`, zh: `致 ${firstName}：${text}` }[languageOf(preferences.locale)];
}

/** An applicant's photo, name and birthday come with their identity document, as its number does. */
export const hasShownIdentity = ({ idCardNumber }: Customer) => idCardNumber !== '';

/** Empty for whoever isn’t a customer. */
export function fullNameOf({ state }: Bank, customerId: string | undefined): string {
  const customer = state.customers[customerId ?? ''];
  return customer ? `${customer.firstName} ${customer.lastName}` : '';
}

/** What staff call a customer, or an applicant who has given a nickname at most. */
export const nameForStaff = ({ firstName, lastName, nickname, shortName }: Customer) =>
  `${firstName} ${lastName}`.trim() || nickname || shortName;

export const formatPhoneNumber = ({ countryCode, number }: PhoneNumber) => `${countryCode} ${number}`;

/** In the one form in which numbers are compared and limited, however they were written. Nothing if it is none. */
export function toPhoneNumber({ countryCode, number }: PhoneNumber): PhoneNumber | undefined {
  const text = formatPhoneNumber({ countryCode, number });
  const parsed = /^\+\d{1,3} \d+$/.test(text) ? parsePhoneNumberFromString(text) : undefined;
  if (!parsed?.isPossible()) return undefined;
  const known = { countryCode: `+${parsed.countryCallingCode}`, number: String(parsed.nationalNumber) };
  // No number in Hong Kong begins with a zero, and without it there may be nothing left of one.
  const isWhole = known.countryCode !== '+852' || !known.number.startsWith('0');
  return isWhole ? known : toPhoneNumber({ ...known, number: known.number.replace(/^0+/, '') });
}
