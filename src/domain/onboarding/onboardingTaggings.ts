import type { EventDefinition, ParameterDeclaration } from '#/core/analytics/EventDefinition';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { optional, required } from '#/core/analytics/parameters';

export const OnboardingEventNames = {
  HK_OPEN_ACCOUNT: 'HK_OPEN_ACCOUNT',
  CN_OPEN_ACCOUNT: 'CN_OPEN_ACCOUNT',
  HK_SELECT_HKID: 'HK_SELECT_HKID',
  CN_SELECT_CNID: 'CN_SELECT_CNID',
  HK_SELECT_PRODUCT: 'HK_SELECT_PRODUCT',
  HK_SCAN_HKID: 'HK_SCAN_HKID',
  HK_SET_UP_BIOMETRIC_ENROLLMENT: 'HK_SET_UP_BIOMETRIC_ENROLLMENT',
  CN_SET_UP_BIOMETRIC_ENROLLMENT: 'CN_SET_UP_BIOMETRIC_ENROLLMENT',
  HK_CONFIRM_PUSH_PREFERENCE_WHEN_DISALLOW: 'HK_CONFIRM_PUSH_PREFERENCE_WHEN_DISALLOW',
  CN_CONFIRM_PUSH_PREFERENCE_WHEN_DISALLOW: 'CN_CONFIRM_PUSH_PREFERENCE_WHEN_DISALLOW',
  HK_SUBMIT_RESIDENTIAL_ADDRESS: 'HK_SUBMIT_RESIDENTIAL_ADDRESS',
  CN_SUBMIT_RESIDENTIAL_ADDRESS: 'CN_SUBMIT_RESIDENTIAL_ADDRESS',
  HK_SUBMIT_MAILING_ADDRESS: 'HK_SUBMIT_MAILING_ADDRESS',
  CN_REVERSE_CONSENT: 'CN_REVERSE_CONSENT',
  CN_REVERSE_CONSENT_CONFIRM: 'CN_REVERSE_CONSENT_CONFIRM',
  CN_START_INVEST_ONBOARD: 'CN_START_INVEST_ONBOARD',
  HK_SUBMIT_NICKNAME_PHONE_EMAIL: 'HK_SUBMIT_NICKNAME_PHONE_EMAIL',
  CN_SUBMIT_NICKNAME_PHONE_EMAIL: 'CN_SUBMIT_NICKNAME_PHONE_EMAIL',
  HK_ENTER_NAME: 'HK_ENTER_NAME',
  CN_ENTER_NAME: 'CN_ENTER_NAME',
  HK_ENTER_MOBILE_NUMBER: 'HK_ENTER_MOBILE_NUMBER',
  CN_ENTER_MOBILE_NUMBER: 'CN_ENTER_MOBILE_NUMBER',
  HK_ENTER_EMAIL: 'HK_ENTER_EMAIL',
  CN_ENTER_EMAIL: 'CN_ENTER_EMAIL',
  HK_SELECT_INVITATION_CODE: 'HK_SELECT_INVITATION_CODE',
  CN_SELECT_INVITATION_CODE: 'CN_SELECT_INVITATION_CODE',
  HK_ENTER_INVITATION_CODE: 'HK_ENTER_INVITATION_CODE',
  CN_ENTER_INVITATION_CODE: 'CN_ENTER_INVITATION_CODE',
  HK_SUBMIT_ACCOUNT_PURPOSE: 'HK_SUBMIT_ACCOUNT_PURPOSE',
  CN_SUBMIT_ACCOUNT_PURPOSE: 'CN_SUBMIT_ACCOUNT_PURPOSE',
  HK_SUBMIT_OCCUPATION: 'HK_SUBMIT_OCCUPATION',
  CN_SUBMIT_OCCUPATION: 'CN_SUBMIT_OCCUPATION',
  HK_SUBMIT_BUSINESS_OWNERSHIP: 'HK_SUBMIT_BUSINESS_OWNERSHIP',
  CN_SUBMIT_BUSINESS_OWNERSHIP: 'CN_SUBMIT_BUSINESS_OWNERSHIP',
  HK_SUBMIT_BIRTHPLACE_NATIONALITY: 'HK_SUBMIT_BIRTHPLACE_NATIONALITY',
  CN_SUBMIT_BIRTHPLACE_NATIONALITY: 'CN_SUBMIT_BIRTHPLACE_NATIONALITY',
  HK_SUBMIT_TAX_INFO: 'HK_SUBMIT_TAX_INFO',
  CN_SUBMIT_TAX_INFO: 'CN_SUBMIT_TAX_INFO',
  HK_SUBMIT_APPLICATION: 'HK_SUBMIT_APPLICATION',
  CN_SUBMIT_APPLICATION: 'CN_SUBMIT_APPLICATION',
  HK_SUBMIT_APPLICATION_CHECKBOX: 'HK_SUBMIT_APPLICATION_CHECKBOX',
  HK_CONFIRM_CREDIT_CARD_TNC: 'HK_CONFIRM_CREDIT_CARD_TNC',
  CN_CONFIRM_SUCCESS_TRAVEL_RECORD: 'CN_CONFIRM_SUCCESS_TRAVEL_RECORD',
  CN_CONFIRM_UNSUCCESSFUL_TRAVEL_RECORD: 'CN_CONFIRM_UNSUCCESSFUL_TRAVEL_RECORD',
  APP_UNAVAILABLE: 'APP_UNAVAILABLE',
  INELIGIBLE_END_CLOSE: 'INELIGIBLE_END_CLOSE',
} as const;
export type OnboardingEventNames = (typeof OnboardingEventNames)[keyof typeof OnboardingEventNames];

const ENTRY_POINT = required(EventTaggingAttributeName.EntryPoint, 'Entry Point');
const FLOW = required(EventTaggingAttributeName.Flow, 'Journey flow / product type');
const LIVES_OUTSIDE = optional('liveOutsideHK', 'customer live outside HK');
const ID_DOCUMENT = [
  required('idDocumentType', 'id document type selected for onboarding'),
  optional('isLogin', 'user entering login journey'),
] as const;

function define<const Parameters extends readonly ParameterDeclaration[]>(
  member: OnboardingEventNames,
  description: string,
  parameters: Parameters,
) {
  const eventName = member.toLowerCase();
  const block = { eventName, parameters };
  return {
    eventName,
    trigger: 'press',
    description,
    amplitude: block,
    firebase: block,
    moengage: block,
  } satisfies EventDefinition;
}

export const onboardingTaggings = {
  HK_OPEN_ACCOUNT: define('HK_OPEN_ACCOUNT', 'Starts an application', [ENTRY_POINT, FLOW]),
  CN_OPEN_ACCOUNT: define('CN_OPEN_ACCOUNT', 'Starts an application', [ENTRY_POINT, FLOW]),
  HK_SELECT_HKID: define('HK_SELECT_HKID', 'Chooses the Hong Kong identity card', ID_DOCUMENT),
  CN_SELECT_CNID: define('CN_SELECT_CNID', 'Chooses the mainland identity card', ID_DOCUMENT),
  HK_SELECT_PRODUCT: define('HK_SELECT_PRODUCT', 'Chooses the product', [
    required('productType', 'journey type selected for onboarding'),
  ]),
  HK_SCAN_HKID: define('HK_SCAN_HKID', 'Presses a button of the scan step', [
    required('action', 'button action to scan HKID'),
  ]),
  HK_SET_UP_BIOMETRIC_ENROLLMENT: define('HK_SET_UP_BIOMETRIC_ENROLLMENT', 'Answers the offer of biometrics', [
    required('action', 'the button chosen'),
    optional('biometrics', 'device biometrics'),
  ]),
  CN_SET_UP_BIOMETRIC_ENROLLMENT: define('CN_SET_UP_BIOMETRIC_ENROLLMENT', 'Answers the offer of biometrics', [
    required('action', 'the button chosen'),
    optional('biometrics', 'biometrics'),
  ]),
  HK_CONFIRM_PUSH_PREFERENCE_WHEN_DISALLOW: define(
    'HK_CONFIRM_PUSH_PREFERENCE_WHEN_DISALLOW',
    'Confirms a refusal of notifications',
    [required('action', 'button action to allow push notification')],
  ),
  CN_CONFIRM_PUSH_PREFERENCE_WHEN_DISALLOW: define(
    'CN_CONFIRM_PUSH_PREFERENCE_WHEN_DISALLOW',
    'Confirms a refusal of notifications',
    [required('action', 'confirm push preference when disallowed')],
  ),
  HK_SUBMIT_RESIDENTIAL_ADDRESS: define('HK_SUBMIT_RESIDENTIAL_ADDRESS', 'Submits the residential address', [
    LIVES_OUTSIDE,
  ]),
  CN_SUBMIT_RESIDENTIAL_ADDRESS: define('CN_SUBMIT_RESIDENTIAL_ADDRESS', 'Submits the residential address', [
    required('sameAsMailingAddress', 'is same as mailing address'),
  ]),
  HK_SUBMIT_MAILING_ADDRESS: define('HK_SUBMIT_MAILING_ADDRESS', 'Submits the mailing address', [LIVES_OUTSIDE]),
  CN_REVERSE_CONSENT: define('CN_REVERSE_CONSENT', 'Goes on from the reverse marketing consent', [
    required('action', 'proceed reverse consent'),
  ]),
  CN_REVERSE_CONSENT_CONFIRM: define('CN_REVERSE_CONSENT_CONFIRM', 'Agrees to the reverse marketing consent', [
    required('action', 'agree reverse consent'),
  ]),
  CN_START_INVEST_ONBOARD: define('CN_START_INVEST_ONBOARD', 'Starts to open the investment account', [
    required('action', 'start invest onboarding'),
  ]),
  HK_SUBMIT_NICKNAME_PHONE_EMAIL: define('HK_SUBMIT_NICKNAME_PHONE_EMAIL', 'Submits the contact details', []),
  CN_SUBMIT_NICKNAME_PHONE_EMAIL: define('CN_SUBMIT_NICKNAME_PHONE_EMAIL', 'Submits the contact details', []),
  HK_ENTER_NAME: define('HK_ENTER_NAME', 'Touches the nickname field', []),
  CN_ENTER_NAME: define('CN_ENTER_NAME', 'Touches the nickname field', []),
  HK_ENTER_MOBILE_NUMBER: define('HK_ENTER_MOBILE_NUMBER', 'Touches the phone number field', []),
  CN_ENTER_MOBILE_NUMBER: define('CN_ENTER_MOBILE_NUMBER', 'Touches the phone number field', []),
  HK_ENTER_EMAIL: define('HK_ENTER_EMAIL', 'Touches the e-mail field', []),
  CN_ENTER_EMAIL: define('CN_ENTER_EMAIL', 'Touches the e-mail field', []),
  HK_SELECT_INVITATION_CODE: define('HK_SELECT_INVITATION_CODE', 'Says whether there is an invitation code', []),
  CN_SELECT_INVITATION_CODE: define('CN_SELECT_INVITATION_CODE', 'Says whether there is an invitation code', []),
  HK_ENTER_INVITATION_CODE: define('HK_ENTER_INVITATION_CODE', 'Touches the invitation code field', []),
  CN_ENTER_INVITATION_CODE: define('CN_ENTER_INVITATION_CODE', 'Touches the invitation code field', []),
  HK_SUBMIT_ACCOUNT_PURPOSE: define('HK_SUBMIT_ACCOUNT_PURPOSE', 'Submits the purposes of the account', []),
  CN_SUBMIT_ACCOUNT_PURPOSE: define('CN_SUBMIT_ACCOUNT_PURPOSE', 'Submits the purposes of the account', []),
  HK_SUBMIT_OCCUPATION: define('HK_SUBMIT_OCCUPATION', 'Submits the occupation', []),
  CN_SUBMIT_OCCUPATION: define('CN_SUBMIT_OCCUPATION', 'Submits the occupation', []),
  HK_SUBMIT_BUSINESS_OWNERSHIP: define('HK_SUBMIT_BUSINESS_OWNERSHIP', 'Submits the income from a business', []),
  CN_SUBMIT_BUSINESS_OWNERSHIP: define('CN_SUBMIT_BUSINESS_OWNERSHIP', 'Submits the income from a business', []),
  HK_SUBMIT_BIRTHPLACE_NATIONALITY: define(
    'HK_SUBMIT_BIRTHPLACE_NATIONALITY',
    'Submits birthplace and nationalities',
    [],
  ),
  CN_SUBMIT_BIRTHPLACE_NATIONALITY: define(
    'CN_SUBMIT_BIRTHPLACE_NATIONALITY',
    'Submits birthplace and nationalities',
    [],
  ),
  HK_SUBMIT_TAX_INFO: define('HK_SUBMIT_TAX_INFO', 'Submits the tax residencies', []),
  CN_SUBMIT_TAX_INFO: define('CN_SUBMIT_TAX_INFO', 'Submits the tax residencies', []),
  HK_SUBMIT_APPLICATION: define('HK_SUBMIT_APPLICATION', 'Submits the application', []),
  CN_SUBMIT_APPLICATION: define('CN_SUBMIT_APPLICATION', 'Submits the application', []),
  HK_SUBMIT_APPLICATION_CHECKBOX: define('HK_SUBMIT_APPLICATION_CHECKBOX', 'Ticks or unticks the credit terms', []),
  HK_CONFIRM_CREDIT_CARD_TNC: define('HK_CONFIRM_CREDIT_CARD_TNC', 'Agrees to the credit terms', []),
  CN_CONFIRM_SUCCESS_TRAVEL_RECORD: define(
    'CN_CONFIRM_SUCCESS_TRAVEL_RECORD',
    'Goes on from an accepted travel record',
    [],
  ),
  CN_CONFIRM_UNSUCCESSFUL_TRAVEL_RECORD: define(
    'CN_CONFIRM_UNSUCCESSFUL_TRAVEL_RECORD',
    'Goes on from a refused travel record',
    [],
  ),
  APP_UNAVAILABLE: define('APP_UNAVAILABLE', 'Leaves for want of an accepted document', [
    optional('country', 'where the document was issued'),
    optional('wantsNews', 'would like the service there'),
  ]),
  INELIGIBLE_END_CLOSE: define('INELIGIBLE_END_CLOSE', 'Closes the last page of an application that ended', []),
} satisfies Record<OnboardingEventNames, EventDefinition>;
