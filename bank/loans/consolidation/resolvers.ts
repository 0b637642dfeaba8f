import { executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, Resolvers } from '../../frame/domain.ts';
import { versionOf } from '../../frame/reviewedVersion.ts';
import { confirmLoan } from '../accounts/confirmLoan.ts';
import { ownLoan } from '../accounts/loans.ts';
import {
  applicationsOf,
  isLive,
  ownApplication,
  type PersonalLoanApplication,
  terminate,
  toTerms,
} from '../personal/applications.ts';
import { withAnswers } from './applicant.ts';
import { autopayProfileOf, registerAutopay } from './autopay.ts';
import { ownDraft, reviewedWith, runPreliminaryCheck, saveDraft, submitDraft } from './drafts.ts';
import { linesOf, owedOn, splitOf } from './lines.ts';
import { acceptOffer, offerClosed, ownOffer, toOfferTerms } from './offers.ts';
import { toDetails, toProgress } from './progress.ts';

const idOf = (context: Context) => currentCustomer(context).id;

const own = (context: Context, applicationId: string) => ownApplication(context.bank, idOf(context), applicationId);

const toCustomerData = (bank: Bank, application: PersonalLoanApplication) => ({
  ...application.applicant,
  id: application.id,
  answersVersion: versionOf(reviewedWith(bank, application)),
});

export const resolvers: Resolvers = {
  Query: {
    personalLoanApplication(_, { loanTypes }, context) {
      const application = applicationsOf(context.bank, idOf(context)).findLast(
        (each) => isLive(each) && loanTypes.includes(each.loanType),
      );
      return application && toDetails(application);
    },
    personalLoanApplicationDetails: (_, { applicationId }, context) => toDetails(own(context, applicationId)),
    personalLoanApplicationProgress: (_, { applicationId }, context) =>
      toProgress(context.bank, own(context, applicationId)),
    personalLoanApplicationCustomerData: (_, { personalLoanApplicationId }, context) =>
      toCustomerData(context.bank, own(context, personalLoanApplicationId)),
    incomeDetails(_, __, context) {
      const { avgMonthlyIncome: monthlyIncome, avgMonthlyIncomeCurrency: currency } =
        currentCustomer(context).occupation ?? {};
      return monthlyIncome && (currency ?? 'HKD') === 'HKD' ? { monthlyIncome } : undefined;
    },
    personalLoanOffer(_, { offerId }, context) {
      const { application, offer } = ownOffer(context.bank, idOf(context), offerId);
      const split = splitOf(context.bank, application.customerId, offer.principal);
      return {
        terms: toOfferTerms(application, offer),
        pricing: offer.pricing,
        balanceConsolidation: { ...split, expiresAt: offer.expiresAt },
      };
    },
    personalLoanLinesToConsolidate: (_, { input }, context) => ({
      items: linesOf(context.bank, idOf(context), input.lineStatus)
        .map((line) => ({ ...line, amount: owedOn(context.bank, line) }))
        .filter(({ status, amount }) => status !== 'ACTIVE' || amount.gt(0))
        .slice(0, input.size),
    }),
    getLoanAutopayProfileByAccount: (_, { input }, context) =>
      autopayProfileOf(ownLoan(context.bank, idOf(context), input.beneficiaryAccountId)),
  },
  Mutation: {
    saveBalconDraft: (_, { input }, context) => toTerms(saveDraft(context.bank, idOf(context), input)),
    updatePersonalLoanApplicationCustomerData(_, { input }, context) {
      const draft = ownDraft(context.bank, idOf(context), input.id);
      draft.applicant = withAnswers(draft.applicant ?? {}, input);
      return toCustomerData(context.bank, draft);
    },
    runBalconPreliminaryCheck: (_, { applicationId }, context) => ({
      hasPassed: runPreliminaryCheck(context.bank, idOf(context), applicationId),
    }),
    submitPersonalLoanApplication: (_, { input }, context) => toTerms(submitDraft(context.bank, idOf(context), input)),
    cancelPersonalLoanApplication(_, { applicationId }, context) {
      const application = own(context, applicationId);
      if (application.status === 'COMPLETED') throw forbidden('application');
      terminate(context.bank, application, 'CANCELLED_BY_CUSTOMER');
      return toTerms(application);
    },
    async acceptPersonalLoanOffer(_, { offerId }, context) {
      const accepted = await executePayment(context, {
        operation: 'acceptPersonalLoanOffer',
        requestId: context.requestId,
        amount: null,
        knownRefusal: offerClosed,
        execute({ bank, customer }) {
          acceptOffer(bank, customer.id, offerId, confirmLoan(context));
          return { offerId };
        },
      });
      const { application, offer } = ownOffer(context.bank, idOf(context), accepted.offerId);
      return toOfferTerms(application, offer);
    },
    registerLoanAutopayMethod(_, { input }, context) {
      const loan = ownLoan(context.bank, idOf(context), input.beneficiaryAccountId);
      registerAutopay(context.bank, loan, input.type);
      return autopayProfileOf(loan);
    },
  },
};
