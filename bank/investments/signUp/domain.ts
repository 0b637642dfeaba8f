/*
 * Takes a customer through the application for an investment account, page by page. A form is
 * begun, the page mutations fill it in, and createInvestmentAccountV3 hands over to
 * openInvestmentAccount. Several pages write twice: to the form, which tracks the application, and
 * to the profile answers, which are kept apart from it. The page mutations get their form from
 * openForm and change it in place, so the object they return is the updated form.
 */
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Domain } from '../../frame/domain.ts';
import { versionOf } from '../../frame/reviewedVersion.ts';
import type { QuestionAnswerInput } from '../../frame/schema.generated.ts';
import { daysAgo } from '../../frame/seeding.ts';
import { readDocumentUpload } from '../../onboarding/questions/travelRecord.ts';
import { currentVersion } from '../../onboarding/submission.ts';
import { checkChanges } from '../eligibility/profileUpdate.ts';
import { answersOf, saveAnswers } from '../profile/answers.ts';
import { findForm, isOpen, type OnboardingForm, openForm, reviewedWith } from './forms.ts';
import { addInvestmentAccount, investmentAccountOf } from './investmentAccounts.ts';
import { legalSections } from './legalSections.ts';
import { beginApplication, checkApplicant, openInvestmentAccount } from './openInvestmentAccount.ts';
import { scenarios } from './scenarios.ts';

/** The questions that the application asks stand in one version. */
const VERSION = 1;

/**
 * A filled block on the form is the sign that its page has been saved. Until then, the answer that
 * belongs to the page may still come in with the general batch.
 */
const isSavedWithItsPage = (form: OnboardingForm, question: QuestionAnswerInput['question']) =>
  (question === 'INVESTMENT_OBJECTIVE' && form.investmentBackground !== undefined) ||
  (question === 'LIQUIDITY' && form.personalFinancialInformation !== undefined);

export const investmentSignUp: Domain = {
  name: 'investmentSignUp',
  schema: new URL('./schema.graphql', import.meta.url),
  content: { documentSections: legalSections },
  scenarios,
  // Starts from empty stores and gives three cast customers an account but no form. Their progress
  // therefore reads SUBMITTED because of the account alone.
  seed(bank) {
    bank.state.investmentAccounts = [];
    bank.state.investmentForms = {};
    for (const name of ['ada', 'carmen', 'frankie'] as const) {
      const usTrading = name !== 'frankie';
      daysAgo(bank, 221, () =>
        addInvestmentAccount(bank, CAST[name].id, {
          usTrading,
          acknowledgedOnboarding: true,
          onboardingData: {
            investmentBackground: {
              investmentObjective: 'GROW_MY_CAPITAL',
              investmentExperienceInSecuritiesTrading: usTrading ? 'MORE_THAN_1_YEAR' : 'LESS_THAN_1_YEAR',
              educationBackground: 'SECONDARY_OR_ABOVE',
            },
            personalFinancialInformation: { financialSituationCashNeeds: 'INVESTMENT_AS_ADDITIONAL_SOURCE' },
            isSfcRegisteredEmployerOrLicensedInstitution: false,
          },
        }),
      );
    }
  },
  resolvers: {
    Query: {
      investmentOnboardingProgress(_, __, context) {
        const customer = currentCustomer(context);
        const form = findForm(context.bank, customer.id);
        // The form decides where there is one, and the account counts only without it. A customer
        // with an account and an open form is thus still applying.
        const isSent = form ? !isOpen(form) : investmentAccountOf(context.bank, customer.id);
        if (isSent) return { status: 'SUBMITTED' };
        // Comes after the check for a sent application, so customers who have already applied are
        // not measured against the conditions again.
        checkApplicant(context.bank, customer);
        if (form) return { status: 'NEVER_SUBMITTED' };
        throw new BankError('ERR_IAMS_122', 'No form has been begun.');
      },
      getInvestmentOnboardingForm: (_, __, context) => findForm(context.bank, currentCustomer(context).id) ?? null,
    },
    Mutation: {
      initInvestmentOnboardingForm: (_, __, context) => beginApplication(context.bank, currentCustomer(context)),
      setInvestmentBackground(_, { input }, context) {
        const form = openForm(context);
        const answers: QuestionAnswerInput[] = [
          { question: 'INVESTMENT_OBJECTIVE', answer: input.investmentObjective, version: VERSION },
          {
            question: 'INVESTMENT_EXPERIENCE_IN_SECURITIES_TRADING',
            answer: input.investmentExperience,
            version: VERSION,
          },
          { question: 'EDUCATION_BACKGROUND', answer: input.educationBackground, version: VERSION },
        ];
        // What stands for a month does so in the next application, too.
        checkChanges(context.bank, form.customerId, answers);
        // The answers are saved before the form changes. If one is refused, saveAnswers throws,
        // and the page does not count as done.
        saveAnswers(context.bank, form.customerId, answers);
        // Setting investmentBackground also closes the objective to late answers, through
        // isSavedWithItsPage.
        return Object.assign(form, {
          lastSubmittedPageId: input.nextPageId,
          investmentBackground: {
            investmentObjective: input.investmentObjective,
            investmentExperienceInSecuritiesTrading: input.investmentExperience,
            educationBackground: input.educationBackground,
          },
        });
      },
      setInvestmentFinancialSituation(_, { input }, context) {
        const form = openForm(context);
        // The profile knows only YES or NO, and a single choice gives YES. The form keeps the
        // choice itself, so the detail is not lost.
        const hasReserves = input.cashNeeds === 'INVESTMENT_AS_ADDITIONAL_SOURCE';
        saveAnswers(context.bank, form.customerId, [
          { question: 'LIQUIDITY', answer: hasReserves ? 'YES' : 'NO', version: VERSION },
        ]);
        return Object.assign(form, {
          lastSubmittedPageId: input.nextPageId,
          personalFinancialInformation: { financialSituationCashNeeds: input.cashNeeds },
        });
      },
      setInvestmentEmploymentDetails(_, { input }, context) {
        const form = openForm(context);
        // The yes or no of the input becomes the text that the question accepts; the form keeps it
        // as a boolean.
        saveAnswers(context.bank, form.customerId, [
          {
            question: 'SFC_REGISTERED_EMPLOYER_OR_LICENSED_INSTITUTION',
            answer: input.isSFCRegisteredInstitution ? 'YES' : 'NO',
            version: VERSION,
          },
        ]);
        return Object.assign(form, {
          lastSubmittedPageId: input.nextPageId,
          sfcRegisteredEmployerOrLicensedInstitution: input.isSFCRegisteredInstitution,
        });
      },
      // Whether to trade in the US is kept on the form alone and is no profile answer.
      setInvestmentUsTradingEligibility: (_, { input }, context) =>
        Object.assign(openForm(context), { lastSubmittedPageId: input.nextPageId, usTrading: input.usTrading }),
      // Accepting the terms leaves lastSubmittedPageId as it is, unlike the pages around it.
      setInvestmentTermsAndConditionsVersion: (_, { input }, context) =>
        Object.assign(openForm(context), {
          termsVersion: currentVersion('Investments', input.termsAndConditionVersion),
        }),
      setInvestmentTravelRecordDocument(_, { input: { documentUploadId, customerDocumentId } }, context) {
        const form = openForm(context);
        // The upload is read before the form is touched. If the app also names a customer
        // document, it must be the one that the upload led to; otherwise the request is refused
        // and the form stays unchanged.
        const accepted = readDocumentUpload(context.bank, currentCustomer(context), documentUploadId);
        if (customerDocumentId && customerDocumentId !== accepted.customerDocumentId) throw forbidden('document');
        return Object.assign(form, { documentUploadId, customerDocumentId: customerDocumentId ?? undefined });
      },
      createInvestmentAccountOnboardingFormQuestionAnswers(_, { input }, context) {
        const form = openForm(context, input.onboardingFormId);
        // The app sends some answers again after the page's own save, and they may come late, after a corrected one.
        const given = answersOf(context.bank, form.customerId);
        // With LIQUIDITY saved as YES by its page, a late NO is outdated, while another YES passes
        // and changes nothing. Questions without a page of their own in isSavedWithItsPage are not
        // held back.
        const isOutdated = ({ question, answer }: QuestionAnswerInput) =>
          isSavedWithItsPage(form, question) && given[question]?.answer !== answer;
        // Outdated answers are dropped silently, so that they do not keep the rest of the batch
        // from being saved.
        saveAnswers(
          context.bank,
          form.customerId,
          input.questions.filter((answer) => !isOutdated(answer)),
        );
        // Fills in the page only where none is recorded yet, so a late batch cannot set the
        // customer back to an earlier page.
        form.lastSubmittedPageId ??= input.lastSubmittedPageId ?? undefined;
        return form;
      },
      createInvestmentAccountV3: (_, { input }, context) => openInvestmentAccount(context, input),
      // Without an account there is nothing to mark, and the lookup's empty result is returned.
      // Repeating the call leaves the flag as it is.
      acknowledgeInvestmentAccountOnboarding(_, __, context) {
        const account = investmentAccountOf(context.bank, currentCustomer(context).id);
        if (account) account.acknowledgedOnboarding = true;
        return account;
      },
    },
    InvestmentOnboardingForm: {
      // Worked out from the form whenever the field is read, not stored with it, so it follows the
      // changes made by the pages.
      answersVersion: (form, _, { bank }) => versionOf(reviewedWith(bank, form)),
    },
    Customer: {
      investmentAccount: (customer, _, { bank }) => investmentAccountOf(bank, customer.id),
    },
  },
};
