/*
 * Runs the sign-up through the GraphQL interface of a test bank, from the first form to the
 * opened, waiting or refused account. The shared mutations begin a form, answer its pages and open
 * the account, and signed builds a complete input from which a case can take single parts away.
 * Where the interface offers no short way to a situation, the tests change the bank's state
 * directly and then look at what the customer is told.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { accountsOf } from '../../accounts/accounts.ts';
import { DOCUMENTS } from '../../content/published/documents.ts';
import { CAST } from '../../customer/cast.ts';
import { addDays, addMonths } from '../../frame/time.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { noteChange } from '../eligibility/profileUpdate.ts';
import { answersOf, saveAnswers } from '../profile/answers.ts';
import { decideApplication } from './approveInvestmentAccount.ts';
import { investmentAccountOf } from './investmentAccounts.ts';

const BEGIN = 'mutation { initInvestmentOnboardingForm(input: {}) { id lastSubmittedPageId } }';
/**
 * The version is a parameter so that a test can also send one that is not current.
 */
const acceptTerms = (version: string) =>
  `setInvestmentTermsAndConditionsVersion(input: { termsAndConditionVersion: "${version}" }) { id }`;
/**
 * Fills in everything that opening needs except the signature and acknowledgements. GraphQL runs
 * the top-level fields of a mutation one after another, so the pages arrive in order and
 * CONFIRMATION is the last one.
 */
const ANSWER = `mutation ($needs: InvestmentFinancialSituationCashNeeds!, $isSfc: Boolean!) {
  setInvestmentBackground(input: {
    nextPageId: "FINANCIAL_SITUATION" investmentObjective: GROW_MY_CAPITAL investmentExperience: NONE
    educationBackground: SECONDARY_OR_ABOVE derivativesProductKnowledge: I_HAVE_EXPERIENCE_AND_OR_KNOWLEDGE
  }) { id }
  setInvestmentFinancialSituation(input: { nextPageId: "CURRENT_COMPANY" cashNeeds: $needs }) { id }
  setInvestmentEmploymentDetails(input: { nextPageId: "W8BEN" isSFCRegisteredInstitution: $isSfc }) { id }
  setInvestmentUsTradingEligibility(input: { nextPageId: "CONFIRMATION" usTrading: true }) { id }
  ${acceptTerms(DOCUMENTS.Investments.version)}
}`;
/**
 * Its answers differ from those in ANSWER and its page is an earlier one, so a late batch that
 * overwrote anything would show.
 */
const BATCH = `mutation ($id: ID!) {
  createInvestmentAccountOnboardingFormQuestionAnswers(input: {
    onboardingFormId: $id lastSubmittedPageId: "FINANCIAL_SITUATION"
    questions: [
      { question: INVESTMENT_OBJECTIVE answer: "PRESERVE_CAPITAL" version: 1 }
      { question: LIQUIDITY answer: "NO" version: 1 }
    ]
  }) { lastSubmittedPageId }
}`;
const OPEN = `mutation ($input: CreateInvestmentAccountInput!) {
  createInvestmentAccountV3(input: $input) { id status usTrading acknowledgedOnboarding }
}`;

const needs = 'INVESTMENT_AS_ADDITIONAL_SOURCE';
/**
 * The alias gives the result the shape of the second parameter of signed, so it can be passed on
 * as it is.
 */
const REVIEW = '{ getInvestmentOnboardingForm { reviewedVersion: answersVersion } }';
/**
 * The signature has 52 base64 characters, above the 40 that opening asks for.
 */
const signed = (onboardingFormId: string, { reviewedVersion = '' } = {}) => ({
  onboardingFormId,
  reviewedVersion,
  esignature: 'PHN2Zz48cG9seWxpbmUgcG9pbnRzPSIxLDEgMiwyIi8+PC9zdmc+',
  acknowledgementOfRiskApplicableToOurServicesAndProducts: true,
  acknowledgementOfAccountOpeningForm: true,
  acknowledgementOfCustomerAndDisclaimlerAgreement: true,
  acknowledgementOfUtiliseDepositInfo: true,
});

test('an answer that stands for a month can’t be changed by a new application either', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const question = 'EDUCATION_BACKGROUND';
  saveAnswers(bank, CAST.ben.id, [{ question, answer: 'PRIMARY_OR_BELOW', version: 1 }]);
  // Notes the saved answer as a change, which starts the month. ANSWER then tries to replace
  // PRIMARY_OR_BELOW with SECONDARY_OR_ABOVE and is refused until the clock has moved on by 30
  // days.
  noteChange(bank, CAST.ben.id, question);
  await as('ben').read(BEGIN);
  assert.equal(await as('ben').errorCode(ANSWER, { needs, isSfc: false }), 'ERR_IAMS_149');
  await practice.advanceClock({ days: 30 });
  await as('ben').read(ANSWER, { needs, isSfc: false });
});

test('an application becomes one account, however often it is sent', async (t) => {
  const { as, bank } = await startTestBank(t);
  const ben = as('ben');
  const { id } = (await ben.read(BEGIN)).initInvestmentOnboardingForm;
  // Beginning again returns the open form, so the customer keeps the answers given so far.
  assert.equal((await ben.read(BEGIN)).initInvestmentOnboardingForm.id, id);

  // The form has no answers yet, and that is reported before the reviewed version is compared.
  const early = await ben.errorCode(OPEN, { input: signed(id) });
  assert.equal(early, 'ERR_IAMS_131');
  assert.equal(await ben.errorCode(`mutation { ${acceptTerms('0')} }`), 'ERR_ONB_107');
  await ben.read(ANSWER, { needs, isSfc: false });
  // A batch of answers may arrive after the pages that follow it, and after the customer has corrected them.
  const late = await ben.read(BATCH, { id });
  // The batch names FINANCIAL_SITUATION, but the customer had already reached CONFIRMATION and is
  // not sent back.
  assert.equal(late.createInvestmentAccountOnboardingFormQuestionAnswers.lastSubmittedPageId, 'CONFIRMATION');

  // Each of the two inputs breaks one rule alone: the first has no signature, the second lacks one
  // of the four acknowledgements.
  const unsigned = { ...signed(id), esignature: '' };
  const untouched = { ...signed(id), acknowledgementOfRiskApplicableToOurServicesAndProducts: false };
  for (const input of [unsigned, untouched]) assert.equal(await ben.errorCode(OPEN, { input }), 'ERR_IAMS_131');
  // Grace sends the id of Ben's form. The form is looked up by the token's customer, so his id
  // doesn't match anything of hers.
  assert.equal(await as('grace').errorCode(OPEN, { input: signed(id) }), 'FORBIDDEN');

  // Another window has changed an answer since the review.
  const { getInvestmentOnboardingForm: outdated } = await ben.read(REVIEW);
  await ben.read(ANSWER, { needs, isSfc: true });
  assert.equal(await ben.errorCode(OPEN, { input: signed(id, outdated) }), 'ANSWERS_CHANGED');
  // Restores the earlier answer. The version depends on what the answers are and not on how often
  // they changed, so the outdated review is valid again for the next request.
  await ben.read(ANSWER, { needs, isSfc: false });

  const { createInvestmentAccountV3: account } = await ben.read(OPEN, { input: signed(id, outdated) });
  // The id is random and therefore compared with itself. The status is ACTIVE because an applicant
  // outside the trade is approved within the same request.
  assert.deepEqual(account, { id: account.id, status: 'ACTIVE', usTrading: true, acknowledgedOnboarding: false });
  assert.equal((await ben.read(OPEN, { input: signed(id) })).createInvestmentAccountV3.id, account.id);

  // Approval opens a single cash account that holds both currencies, and sending the form twice
  // has not added another.
  const cash = accountsOf(bank, CAST.ben.id, 'investmentCash');
  assert.deepEqual(
    cash.map(({ currencies }) => currencies),
    [['HKD', 'USD']],
  );
  // The answers of the pages have won: PRESERVE_CAPITAL and NO from the late batch have left no
  // trace.
  const { INVESTMENT_OBJECTIVE, LIQUIDITY } = answersOf(bank, CAST.ben.id);
  assert.deepEqual([INVESTMENT_OBJECTIVE?.answer, LIQUIDITY?.answer], ['GROW_MY_CAPITAL', 'YES']);
  // With an active account the application is over, so there is no form to begin.
  assert.equal((await ben.read(BEGIN)).initInvestmentOnboardingForm, null);
});

test('who works for a licensed firm waits for the employer’s consent, and a mainland card needs a travel record', async (t) => {
  const { as, bank } = await startTestBank(t);
  // The version is read after the answers are in, because isSfc: true is part of what is reviewed
  // and would make an earlier version outdated.
  const openFor = async (name: 'ben' | 'henry') => {
    const { id } = (await as(name).read(BEGIN)).initInvestmentOnboardingForm;
    await as(name).read(ANSWER, { needs, isSfc: true });
    return { input: signed(id, (await as(name).read(REVIEW)).getInvestmentOnboardingForm) };
  };
  const { createInvestmentAccountV3: pending } = await as('ben').read(OPEN, await openFor('ben'));
  assert.equal(pending.status, 'PENDING');
  // The cash account comes with approval, so a pending application has none.
  assert.equal(accountsOf(bank, CAST.ben.id, 'investmentCash').length, 0);

  // What the customer has declared meanwhile decides, and they hear of it.
  const account = investmentAccountOf(bank, CAST.ben.id);
  const ben = bank.state.customers[CAST.ben.id];
  assert.ok(account && ben);
  // Changed in the state after the application was sent, so the decision has to look at the
  // customer again and can't rely on the check made at opening.
  ben.usCitizenOrGreenCardHolder = true;
  decideApplication(bank, account);
  const { customer } = await as('ben').read('{ customer { investmentAccount { status rejectionReason } } }');
  assert.deepEqual(customer.investmentAccount, { status: 'REJECTED', rejectionReason: 'US_TAXPAYER' });

  const application = await openFor('henry');
  assert.equal(await as('henry').errorCode(OPEN, application), 'ERR_IAMS_130');
  // Supplies the travel record on the form itself. The same application then gets past
  // ERR_IAMS_130 and fails at the next gap, the missing confirmation of the source of funds.
  Object.assign(bank.state.investmentForms[CAST.henry.id] ?? {}, { customerDocumentId: 'record' });
  const { error } = await as('henry').send(OPEN, application);
  assert.equal(error.additionalData.reason, 'DECLARATION_MISSING');
});

test('the bank itself refuses whom it may not open an account for', async (t) => {
  const { as, bank } = await startTestBank(t);
  const ben = bank.state.customers[CAST.ben.id];
  assert.ok(ben);
  // Going back 780 months gives the birthday of somebody who turns 65 today. One day later is the
  // youngest side of the limit, still 64, so the pair tests the exact boundary.
  const turned65 = addMonths(bank.clock.today(), -65 * 12);
  const dateOfBirth = addDays(turned65, 1);
  ben.dateOfBirth = dateOfBirth;
  // The form is begun and answered while Ben still qualifies, since the changes below would stop
  // him at the first step.
  const { id } = (await as('ben').read(BEGIN)).initInvestmentOnboardingForm;
  await as('ben').read(ANSWER, { needs, isSfc: false });
  // The changes build on one another, so each row also undoes the one before: the second restores
  // the ACTIVE status and the third the birthday under 65. That leaves one reason at a time.
  for (const [reason, change] of [
    ['CUSTOMER_NOT_ACTIVE', { extendedStatus: 'SUBMITTED' }],
    ['TOO_OLD', { extendedStatus: 'ACTIVE', dateOfBirth: turned65 }],
    ['US_TAXPAYER', { dateOfBirth, usCitizenOrGreenCardHolder: true }],
  ] as const) {
    Object.assign(ben, change);
    const { error } = await as('ben').send(OPEN, { input: signed(id) });
    assert.equal(error.additionalData.reason, reason);
    // Nobody answers all the questions for nothing, or is offered an account.
    const begun = await as('ben').send(BEGIN);
    const offer = await as('ben').send('{ investmentOnboardingProgress { status } }');
    const told = [begun, offer].map((answer) => answer.error?.additionalData.reason);
    // An inactive status is added to the reasons when the account is opened, so beginning and the
    // offer are not expected to name it.
    if (reason === 'CUSTOMER_NOT_ACTIVE') continue;
    assert.deepEqual(told, [reason, reason]);
    const { items } = (await as('ben').read('{ stories: contentfulKivStoryCollection { items { slug } } }')).stories;
    const isInvited = items.some(({ slug }: { slug: string }) => slug === 'INVEST_AVAILABLE');
    // The story still invites a customer who is too old, but not a US taxpayer.
    assert.equal(isInvited, reason !== 'US_TAXPAYER');
  }
});
