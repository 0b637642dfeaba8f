/*
 * Checks a finished application and hands it on for a decision. submitApplication collects what is
 * missing, compares what the applicant has read with what is stored, repeats the checks that time
 * can overturn, and only then marks the application as submitted. The smaller checks are exported
 * because the resolvers use them for single answers too.
 */
import { DOCUMENTS } from '../content/published/documents.ts';
import { takeContacts } from '../customer/contacts.ts';
import { type Customer, currentCustomer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import { executeOnce } from '../frame/executeOnce.ts';
import { checkReviewed } from '../frame/reviewedVersion.ts';
import type { GeolocationInput, SubmitOnboardingInput, VersionedDocumentTypes } from '../frame/schema.generated.ts';
import { credentialsOf } from '../identity/credentials.ts';
import { type Application, openApplication, storyOf } from './applications.ts';
import { checkNumberIsFree } from './contact.ts';
import { planDecision } from './decisions.ts';
import { hasPassedCheck } from './identityChecks.ts';
import { missingAnswers } from './questions/missingAnswers.ts';
import { refusal } from './refusal.ts';

const ADDITIONAL_QUESTIONS = ['politicallyExposed', 'bankRelated'];

/**
 * A box in degrees whose edges count as outside it. Latitude 22.3, longitude 114.2 passes because
 * it is not north of 22.52, while 39.9, 116.4 is refused.
 */
const MAINLAND = { south: 22.52, north: 42, west: 100, east: 122 };

/**
 * For other applicants the list is empty, and the every call in missingParts then holds without
 * any answer.
 */
export const additionalQuestionsOf = (customer: Customer) => (storyOf(customer) === '05' ? ADDITIONAL_QUESTIONS : []);

/**
 * Returns the version it was given, so a caller can check and store it in one expression.
 */
export function currentVersion(document: VersionedDocumentTypes, version: string): string {
  if (version !== DOCUMENTS[document].version) throw refusal('outdatedDocument');
  return version;
}

/** This bank is run all over the world, so only the mainland counts as outside Hong Kong. */
export function checkLocation({ latitude, longitude }: GeolocationInput): void {
  const { south, north, west, east } = MAINLAND;
  if (latitude > south && latitude < north && longitude > west && longitude < east) throw refusal('outsideHongKong');
}

function missingParts(bank: Bank, customer: Customer, application: Application, input: SubmitOnboardingInput) {
  const isMainland = customer.idType === 'CNID';
  // Each value is truthy when nothing is lacking, and its key is the name reported to the client.
  // Parts that concern some applicants only start with the opposite condition: for an HKID holder
  // !isMainland is true, so no travel permit, consent or position is asked for.
  const isThere = {
    terms: application.accepted.terms,
    contact: customer.nickname && customer.email && customer.phoneNumber,
    passcode: credentialsOf(bank, customer.id).passcodeHash,
    identity: hasPassedCheck(bank, customer, customer.idType),
    travelPermit: !isMainland || hasPassedCheck(bank, customer, 'EEP'),
    personalDataConsent: !isMainland || application.accepted.pipl,
    position: !isMainland || input.position,
    loan: application.journeyType !== 'LOAN' || application.loan,
    creditTerms: !application.creditConsent || input.creditTermsVersion,
    additionalAnswers: additionalQuestionsOf(customer).every((key) => input.answers.some((given) => given.key === key)),
  };
  // A present part becomes an empty array, which flatMap drops. Terms accepted but contact
  // incomplete leaves just contact.
  const missing = Object.entries(isThere).flatMap(([name, value]) => (value ? [] : name));
  return [...missing, ...missingAnswers(bank, customer)];
}

/** What the applicant reads before they submit it. */
export function reviewedWith(customer: Customer, application: Application | undefined) {
  // A field added to this list makes any later change to it invalidate a review already made. The
  // application may be undefined, because answersVersion can be asked of a customer who has none.
  const { cardNamePreference, marketingConsents } = customer.preferences;
  return [
    customer.email,
    customer.phoneNumber,
    customer.residentialAddress,
    customer.mailingAddress,
    customer.countryOfBirth,
    customer.placeOfBirth,
    customer.nationalities,
    customer.usCitizenOrGreenCardHolder,
    customer.taxInfo,
    customer.occupation,
    cardNamePreference,
    marketingConsents,
    application?.creditConsent,
    application?.answers,
    application?.loan,
  ];
}

export function submitApplication(context: Context, input: SubmitOnboardingInput): Customer {
  const { bank } = context;
  const customer = currentCustomer(context);
  // The key joins customer, operation and request id, so a repeated request does not submit twice.
  // openApplication sits inside, so that such a repeat is not measured against an application that
  // its first run has submitted.
  executeOnce(bank, { customerId: customer.id, operation: 'submitOnboarding', requestId: input.requestId }, () => {
    const { application } = openApplication(context);
    const missing = missingParts(bank, customer, application, input);
    if (missing.length > 0) throw refusal('incomplete', { missing });
    checkReviewed(input.reviewedVersion, reviewedWith(customer, application));
    // Another customer may have taken the number since it was set, so it is checked once more.
    if (customer.phoneNumber) checkNumberIsFree(bank, customer.phoneNumber, application);
    if (input.position) checkLocation(input.position);
    // missingParts has already demanded a version where credit is wanted, so the fallback only
    // satisfies the type. This is the first write, and currentVersion throws before it happens.
    if (application.creditConsent) {
      application.accepted.creditTerms = currentVersion('CreditApplication', input.creditTermsVersion ?? '');
    }

    // If a key is answered twice, the last answer stays.
    application.additionalAnswers = Object.fromEntries(input.answers.map(({ key, answer }) => [key, answer]));
    application.submittedAt = bank.clock.now().toISOString();
    takeContacts(bank, customer, { phoneNumber: customer.phoneNumber });
    customer.extendedStatus = 'SUBMITTED';
    planDecision(bank, application);
    return {};
  });
  return customer;
}
