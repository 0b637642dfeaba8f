/*
 * Answers the API's questions about personal loans and carries out its two mutations, applying and
 * repaying early. Loans and applications are looked up through the current customer, so ids from a
 * request do not reach those of others. Queries read or simulate without moving money, while both
 * mutations run inside executePayment under a request id. Simulations take their dates from the
 * bank's clock.
 */
import { executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { holderFact } from '../../documents/printed.ts';
import { BankError, invalidInput } from '../../frame/BankError.ts';
import type { Context, Resolvers } from '../../frame/domain.ts';
import type { PersonalLoanType } from '../../frame/schema.generated.ts';
import { pricingFacts, referenceNumberOf } from '../accounts/agreement.ts';
import { toLoanInstalment } from '../accounts/answers.ts';
import { confirmLoan } from '../accounts/confirmLoan.ts';
import { readable } from '../accounts/decisions.ts';
import { repayEarly } from '../accounts/earlyRepayment.ts';
import { isActive, isOnLine, loansOf, monthlyTotalOf } from '../accounts/loans.ts';
import { LONGEST_SIMULATION } from '../accounts/resolvers.ts';
import { outsideTariff, priceLoan, scheduleTermsOf } from '../pricing/priceLoan.ts';
import { datedScheduleOf } from '../pricing/schedule.ts';
import { type LoanKind, TARIFFS } from '../pricing/tariffs.ts';
import { balanceOfLoan, earlyRepaymentDetailsOf, hasAccount, ownPersonalLoan, toAccountDetails } from './accounts.ts';
import { applicationsOf, isLive, ownApplication, toTerms } from './applications.ts';
import { personalEligibilityOf } from './eligibility.ts';
import { applyForInstalmentLoan, impliedRequestId } from './instalmentLoans.ts';
import { SIMULATION_NOTES, scheduleDocumentOf } from './scheduleDocument.ts';

/**
 * One type has a different name in the tariffs, and the others are used as they are.
 */
const kindOf = (type: PersonalLoanType): LoanKind => (type === 'DEBT_RELIEF_PLAN' ? 'PERSONAL_DEBT_RELIEF_PLAN' : type);

/**
 * Turns the order of applicationsOf round. Since reverse works in place, applicationsOf has to
 * return an array of its own, not the stored one.
 */
const ownApplications = (context: Context) => applicationsOf(context.bank, currentCustomer(context).id).reverse();

const summaryOf = (context: Context, applicationId: string) => ({
  terms: toTerms(ownApplication(context.bank, currentCustomer(context).id, applicationId)),
});

const declined = () => invalidInput('Declined.');

export const resolvers: Resolvers = {
  Query: {
    personalLoanEligibilityCheck(_, __, context) {
      const { id } = currentCustomer(context);
      return {
        instalmentLoan: personalEligibilityOf(context.bank, id, 'INSTALMENT_LOAN'),
        balanceConsolidation: personalEligibilityOf(context.bank, id, 'BALANCE_CONSOLIDATION'),
      };
    },
    personalLoanConfiguration(_, { loanType }) {
      const { minAmount, maxAmount, tenors } = TARIFFS[kindOf(loanType)];
      // Copies the tenors, so the answer does not share an array with the tariff.
      return { min: minAmount, max: maxAmount, tenors: [...tenors] };
    },
    personalLoanPricing: (_, { input }) => priceLoan(kindOf(input.loanType), input.principal, input.tenor),
    // Does not consult the tariff, so amounts and tenors that the bank would not lend on can be
    // simulated too.
    personalLoanApplicationSimulatedInstalmentBreakdown(_, { input }, { bank }) {
      if (input.tenor < 1 || input.tenor > LONGEST_SIMULATION || input.principal.lte(0)) throw outsideTariff();
      // initialFee comes after the spread, so it is zero whatever the input holds.
      return datedScheduleOf({ ...input, initialFee: 0 }, bank.clock.today()).map(toLoanInstalment);
    },
    personalLoanSimulatedRepaymentScheduleDocument(_, { input: { loanType, amount, tenor } }, { bank }) {
      const kind = kindOf(loanType);
      // Unlike the breakdown above, this uses the tariff's price and throws for terms outside it.
      const pricing = priceLoan(kind, amount, tenor);
      return scheduleDocumentOf(bank, {
        fileName: 'Repayment schedule (illustration)',
        facts: pricingFacts(amount, pricing),
        instalments: datedScheduleOf(scheduleTermsOf(kind, amount, pricing), bank.clock.today()),
        notes: SIMULATION_NOTES,
      });
    },

    personalLoanApplications: (_, { loanTypes }, context) =>
      ownApplications(context)
        .filter((application) => isLive(application) && (loanTypes?.includes(application.loanType) ?? true))
        .map((application) => ({ terms: toTerms(application) })),
    personalLoanApplicationOverview: (_, { applicationId }, context) => summaryOf(context, applicationId),
    // Looks through ended applications as well as live ones, so a client can learn what became of
    // its request. An unknown request id gives an empty answer, not an error.
    personalLoanApplicationOfRequest(_, { requestId }, context) {
      const application = ownApplications(context).find((own) => own.requestId === requestId);
      return application && { terms: toTerms(application) };
    },

    personalLoanAccountDetails(_, { loanId }, context) {
      const loan = readable(context.bank, ownPersonalLoan(context, loanId));
      // A loan that the customer owns but that has no account yet gives null, whereas the loan of
      // another is an error.
      return hasAccount(loan) ? toAccountDetails(loan) : null;
    },
    personalLoanAccountBalance: (_, { loanId }, context) => balanceOfLoan(ownPersonalLoan(context, loanId)),
    personalLoanCustomerBalanceSummary(_, __, context) {
      // Loans on a credit line are left out, and of the rest only active ones count towards the
      // monthly total.
      const loans = loansOf(context.bank, currentCustomer(context).id).filter((loan) => !isOnLine(loan));
      return { totalInstallmentAmount: { amount: monthlyTotalOf(loans.filter(isActive)), currency: 'HKD' } };
    },
    personalLoanEarlyRepaymentDetails: (_, { input }, context) =>
      earlyRepaymentDetailsOf(context.bank, ownPersonalLoan(context, input.loanId)),
    personalLoanAccountRepaymentScheduleDocument(_, { loanId }, context) {
      const loan = ownPersonalLoan(context, loanId);
      const reference = referenceNumberOf(loan);
      const { instalments } = loan;
      // Unpaid instalments on a loan that is no longer active mean that it ended early. With two
      // of six paid, the document lists those two and a note about the rest. A loan paid to its
      // end keeps all six and gets no note.
      const hasEndedEarly = loan.status !== 'ACTIVE' && instalments.some(({ isPaid }) => !isPaid);
      return scheduleDocumentOf(context.bank, {
        fileName: `Repayment schedule ${reference}`,
        facts: [
          holderFact(currentCustomer(context)),
          ['Reference number 參考編號', reference],
          ...pricingFacts(loan.principal, loan.pricing),
        ],
        instalments: hasEndedEarly ? instalments.filter(({ isPaid }) => isPaid) : instalments,
        notes: hasEndedEarly ? ['The rest of this loan was repaid early.', '此貸款的餘額已提早清還。'] : undefined,
      });
    },
  },
  Mutation: {
    async createPersonalLoanApplication(_, { input }, context) {
      // A client that sends no request id gets the one of a twin application, or a fresh one. The
      // same value goes to executePayment and into the application, so a double tap counts as one
      // request.
      const requestId = context.requestId || impliedRequestId(context.bank, currentCustomer(context).id, input);
      const { id } = await executePayment(context, {
        operation: 'createPersonalLoanApplication',
        requestId,
        amount: null,
        knownRefusal: declined,
        execute: ({ bank, customer }) =>
          applyForInstalmentLoan(bank, customer.id, requestId, input, confirmLoan(context)),
      });
      // Reads the application by the id that came back, which for a repeated request is that of
      // the first application.
      return summaryOf(context, id);
    },
    async performPersonalLoanEarlyRepayment(_, { input: { loanId, totalAmount } }, context) {
      // Looked up before executePayment, so a loan of someone else is refused before any payment
      // begins.
      const loan = ownPersonalLoan(context, loanId);
      const { requestId } = context;
      await executePayment(context, {
        operation: 'performPersonalLoanEarlyRepayment',
        requestId,
        amount: null,
        knownRefusal: declined,
        execute({ bank }) {
          // No event tells of a later rejection, so a personal loan's comes at once.
          if (loan.willRejectEarlyRepayment) {
            // Cleared before the throw, as nothing after it would run. Left set, it would refuse
            // every later attempt on this loan too.
            loan.willRejectEarlyRepayment = false;
            throw new BankError('ERR_LOC_301_001', 'This loan cannot be repaid early.');
          }
          // totalAmount is the sum the customer saw. A day later it no longer matches, and the
          // repayment is refused.
          repayEarly(bank, loan, { requestId, totalAmount });
          return { id: loan.id };
        },
      });
      return toAccountDetails(loan);
    },
  },
};
