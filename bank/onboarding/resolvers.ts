/*
 * Answers the onboarding queries and mutations and adds the applicant's fields to Customer. Most
 * resolvers find the customer or application through the context and hand the work to a
 * neighbouring module. The small mutations pass through answer, which gets the open application,
 * lets a callback change it in place and returns the customer. The range offered for a first loan
 * and the check on the chosen loan share maxLoanOver, so they cannot drift apart.
 */
import { findMainAccount } from '../accounts/accounts.ts';
import { mainCardOf } from '../cards/cards.ts';
import { applicationsOf } from '../credit/applications.ts';
import { firstLimitOn } from '../credit/applying/decisions.ts';
import { findCreditAccount } from '../credit/creditAccounts.ts';
import { type Customer, currentCustomer } from '../customer/customer.ts';
import { livesInLodging } from '../customer/livesInLodging.ts';
import { invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, Resolvers } from '../frame/domain.ts';
import { versionOf } from '../frame/reviewedVersion.ts';
import { largestFirstLoan } from '../loans/card/capacity.ts';
import { checkTariff, priceLoan } from '../loans/pricing/priceLoan.ts';
import { TARIFFS } from '../loans/pricing/tariffs.ts';
import { type Application, findApplication, openApplication } from './applications.ts';
import { claimPhoneNumber, setContact, setPhoneNumber, verifyPhoneNumber } from './contact.ts';
import { confirmCheck, openCheck, ownCheck, startScan, submitRetake } from './identityChecks.ts';
import { findInvitation, invitationCodesOf, REFEREE_OFFER, selectReferralReward } from './invitations.ts';
import { createApplicant } from './newApplicant.ts';
import { refusal } from './refusal.ts';
import { additionalQuestionsOf, checkLocation, currentVersion, reviewedWith, submitApplication } from './submission.ts';

/**
 * Stands in for an income that is not known yet. It enters maxLoanOver twice, for the credit limit
 * and for what can be repaid, so a change moves both the offered range and the check in
 * setOnboardingLoan.
 */
const USUAL_INCOME = 25_000;

/** A newcomer's loan must fit into the credit limit that most are given. Their income is asked for later. */
const maxLoanOver = (tenor: number) => largestFirstLoan(firstLimitOn(USUAL_INCOME), USUAL_INCOME, tenor).toNumber();
/**
 * Goes out as the default tenor without being fitted to the range, so it has to lie between the
 * minTenor and maxTenor worked out below.
 */
const USUAL_TENOR = 24;

/**
 * The callback gets the live objects, and nothing here undoes a change when it throws. A callback
 * must therefore finish its checks before its first assignment. openApplication comes first, so if
 * it refuses, the callback never runs.
 */
function answer(context: Context, change: (application: Application, customer: Customer) => void) {
  const { customer, application } = openApplication(context);
  change(application, customer);
  return customer;
}

/**
 * Each part may still be absent, and then its field is null, undefined or false instead of an
 * error. Of the card number only the last four digits go out: a card ending in 1234 shows as
 * twelve dots and 1234.
 */
function openedAccountOf(bank: Bank, customer: Customer) {
  const account = findMainAccount(bank, customer.id);
  const card = mainCardOf(bank, customer.id);
  // Takes the last application in the list. With an empty list this is undefined, and the limit
  // after activation becomes null.
  const credit = applicationsOf(bank, customer.id).at(-1);
  return {
    accountNumber: account?.kind === 'main' ? account.accountNumber : null,
    cardNumber: card && `${'•'.repeat(12)}${card.last4}`,
    isMetalCard: card?.productRef.startsWith('METAL') ?? false,
    creditLimit: findCreditAccount(bank, customer.id)?.creditLimit,
    creditLimitAfterCardActivation: credit?.showApprovedMaxCreditLimit ? credit.approvedMaxCreditLimit : null,
  };
}

export const resolvers: Resolvers = {
  Query: {
    // A customer without an application gets an empty list, not null.
    getIdvRetries: (_, __, context) => findApplication(context.bank, currentCustomer(context))?.idvRetries ?? [],
    findLatestLoanOnboardingApplicationV3: (_, __, context) =>
      findApplication(context.bank, currentCustomer(context))?.loan,
    // The same list decides in missingParts which answers a submission needs, so what is asked and
    // what is demanded stay equal.
    onboardingAdditionalQuestions: (_, __, context) =>
      additionalQuestionsOf(currentCustomer(context)).map((key) => ({ key })),
    accountAndCardNumber: (_, __, context) => openedAccountOf(context.bank, currentCustomer(context)),
    // The longest tenor sets the largest amount, and the lower end of the range is the first tenor
    // that still carries it. Suppose tenors of 12, 24 and 36 allowed 80,000, 150,000 and 150,000:
    // max is 150,000 and the range runs from 24 to 36. The tenors must be listed in ascending
    // order, or find would not return the shortest.
    cashLoanOnboardingInitialValues() {
      const { minAmount, tenors } = TARIFFS.CASH;
      const maxTenor = Math.max(...tenors);
      const max = maxLoanOver(maxTenor);
      // Over fewer months nobody with that income could repay the largest loan.
      const minTenor = tenors.find((tenor) => maxLoanOver(tenor) >= max) ?? maxTenor;
      return {
        amountRange: { min: minAmount, max },
        tenorRange: { min: minTenor, max: maxTenor, default: USUAL_TENOR },
      };
    },
    // Prices any amount and tenor without looking at the customer. The ceiling of maxLoanOver is
    // applied later, when the loan is set.
    cashLoanOnboardingEstimate: (_, { input }) => priceLoan('CASH', input.amount, input.tenor),
    // A code that is not found answers null here, not a refusal.
    getInvitationCodeConfig(_, { invitationCode }, { bank }) {
      const invitation = findInvitation(bank, invitationCode);
      return invitation ? { invitationCode, relatedCampaign: invitation.relatedCampaign } : null;
    },
    refereeOffer: () => REFEREE_OFFER,
  },

  Mutation: {
    // Needs no current customer, because it creates one. The returned id is what the identity
    // check calls below take as customerId.
    createNewCustomerWithJourneyType: (_, { input }, { bank }) => ({
      customerId: createApplicant(bank, input.onboardingJourneyType, input.idDocumentType).id,
    }),
    // Both versions are checked while the argument object is being built, before Object.assign
    // runs. If the privacy version is outdated, the acceptance of the terms is not recorded
    // either.
    setOnboardingAcceptedTermsAndPrivacyVersion: (_, { input }, context) =>
      answer(context, ({ accepted }) =>
        Object.assign(accepted, {
          terms: currentVersion('TermsAndConditions', input.tncVersion),
          privacy: currentVersion('PrivacyPolicy', input.privacyVersion),
        }),
      ),
    setOnboardingAccountType: (_, { input }, context) =>
      answer(context, (application, customer) => {
        // A loan journey cannot give up credit, while other journeys may choose either way. Both
        // refusals come before the assignment, so a refused choice leaves the earlier one
        // standing.
        if (application.journeyType === 'LOAN' && !input.accountWithCredit) throw invalidInput('A loan needs credit.');
        if (input.accountWithCredit && livesInLodging(customer)) throw refusal('homeNotPermanent');
        application.creditConsent = input.accountWithCredit;
      }),
    setOnboardingLoan: (_, { input: { amount, tenor } }, context) =>
      answer(context, (application) => {
        // The tariff is checked first, so maxLoanOver is only worked out for a tenor that
        // checkTariff let through.
        checkTariff('CASH', amount, tenor);
        if (application.journeyType !== 'LOAN' || Number(amount) > maxLoanOver(tenor)) {
          throw invalidInput('This loan cannot be applied for with the account.');
        }
        // A second call replaces the whole loan. The change also alters what reviewedWith lists,
        // so an applicant who has already read the summary has to read it again.
        application.loan = { status: 'PENDING', tenor, principalAmount: String(amount) };
      }),
    setOnboardingContact: (_, { input }, context) => setContact(context, input),
    setOnboardingPhoneNumber: (_, { input }, context) => setPhoneNumber(context, input),
    verifyOnboardingPhoneNumberOtp: (_, { input }, context) => verifyPhoneNumber(context, input.verificationCode),
    claimOnboardingPhoneNumber: (_, __, context) => claimPhoneNumber(context),
    selectReferralReward: (_, { input }, context) =>
      answer(context, (application) => selectReferralReward(context.bank, application, input.rewardType)),
    // Anyone may record this consent, but missingParts demands it only from a holder of a CNID.
    setOnboardingAcceptedPiplVersion: (_, { input }, context) =>
      answer(context, ({ accepted }) => {
        accepted.pipl = currentVersion('Pics', input.piplVersion);
      }),
    setOnboardingAcceptedReverseConsentVersion: (_, { input }, context) =>
      answer(context, (_application, customer) => {
        // Leaving out the version withdraws the consent and stores null. The value lives on the
        // customer, not on the application as the other accepted versions do.
        const version = input.reverseConsentVersion;
        customer.reverseConsentVersion = version ? currentVersion('ReverseMarketingConsent', version) : null;
      }),
    // Stores nothing: a position that passes simply returns the customer. submitApplication
    // therefore checks the position in its own input again.
    validateGeolocation: (_, { input }, context) => answer(context, () => checkLocation(input.position)),
    submitOnboarding: (_, { input }, context) => submitApplication(context, input),

    initIdv: (_, { input }, context) => ({ identityVerificationId: openCheck(context, input.customerId).id }),
    initIdvTransaction: (_, { input }, context) =>
      startScan(context, ownCheck(context, input.identityVerificationId), input.documentType),
    // Does the work of initIdv and initIdvTransaction in one call, with the document fixed to
    // HKID. The sample name must be a key of HOLDERS in sampleDocuments.ts.
    initJumiokyxTransaction(_, { input }, context) {
      const check = openCheck(context, input.customerId);
      const transaction = startScan(context, check, 'HKID');
      // Only a test bank such as this one takes a check that was skipped.
      if (input.mockContext) check.sample = 'adult';
      return transaction;
    },
    confirmIdvV2: (_, { input }, context) => confirmCheck(context, input.identityVerificationId),
    submitRetake: (_, { input }, context) =>
      submitRetake(context, input.personalDetailsConfirmationId, input.identityVerificationId),
  },

  Customer: {
    creditConsent: (customer, _, { bank }) => findApplication(bank, customer)?.creditConsent,
    submittedAt: (customer, _, { bank }) => findApplication(bank, customer)?.submittedAt,
    // Covers the same values that submitApplication compares with the reviewedVersion it receives.
    // Both must go through reviewedWith, or an unchanged application would be turned away.
    answersVersion: (customer, _, { bank }) => versionOf(reviewedWith(customer, findApplication(bank, customer))),
    onboardingJourneyType: (customer, _, { bank }) => findApplication(bank, customer)?.journeyType ?? 'DEFAULT',
    invitationCodes: (customer, _, { bank }) => invitationCodesOf(bank, findApplication(bank, customer)),
    refereeRewardSelection: (customer, _, { bank }) => findApplication(bank, customer)?.referralReward,
  },
};
