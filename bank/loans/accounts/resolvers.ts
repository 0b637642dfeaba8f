import { executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { writePdf } from '../../documents/writePdf.ts';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Context, Resolvers } from '../../frame/domain.ts';
import type { ListCustomerLoansInput, PersonalLoanAccountsInput } from '../../frame/schema.generated.ts';
import { outsideTariff } from '../pricing/priceLoan.ts';
import { datedScheduleOf } from '../pricing/schedule.ts';
import { agreementOf } from './agreement.ts';
import { toLoanDetails, toLoanInstalment, toPersonalLoanAccount } from './answers.ts';
import { readable } from './decisions.ts';
import { earlyRepaymentQuoteOf, repayEarly, savingOf } from './earlyRepayment.ts';
import { isActive, isOnLine, loansOf, monthlyTotalOf, ownLoan } from './loans.ts';

export const LONGEST_SIMULATION = 120;

const passes = <Value>(wanted: readonly Value[] | null | undefined, value: Value) => wanted?.includes(value) ?? true;

const ownLoans = (context: Context) => loansOf(context.bank, currentCustomer(context).id).reverse();

export function ownLoanOnLine(context: Context, locId: string) {
  const loan = ownLoan(context.bank, currentCustomer(context).id, locId);
  if (!isOnLine(loan)) throw forbidden('loan');
  return loan;
}

function listOnLine(context: Context, { loanTypes, loanStatusesV2, pageSize }: ListCustomerLoansInput) {
  const all = ownLoans(context)
    .filter((loan) => isOnLine(loan) && (loanStatusesV2?.includes(loan.status) ?? loan.status !== 'REJECTED'))
    .map(toLoanDetails)
    .filter(({ type }) => passes(loanTypes, type));
  return { items: all.slice(0, pageSize ?? undefined), totalCount: all.length };
}

const listPersonal = (context: Context, input: PersonalLoanAccountsInput) =>
  ownLoans(context)
    .filter((loan) => !isOnLine(loan) && loan.startedAt)
    .map(toPersonalLoanAccount)
    .filter(({ status, type }) => passes(input.status, status) && passes(input.type, type));

export const resolvers: Resolvers = {
  Query: {
    listCustomerLoans: (_, { input }, context) => listOnLine(context, input ?? {}),
    personalLoanAccounts: (_, { input }, context) => listPersonal(context, input ?? {}),
    aggregatedCustomerLoans(_, { loanOnCard, personalLoan }, context) {
      const onLine = loanOnCard ? listOnLine(context, loanOnCard).items : [];
      const all = [...onLine, ...(personalLoan ? listPersonal(context, personalLoan) : [])];
      return ownLoans(context).flatMap((loan) => all.find(({ id }) => id === loan.id) ?? []);
    },
    loanDetails: (_, { locId }, context) => toLoanDetails(readable(context.bank, ownLoanOnLine(context, locId))),
    loanOfRequest(_, { requestId }, context) {
      const loan = ownLoans(context).find((own) => isOnLine(own) && own.requestId === requestId);
      return loan && toLoanDetails(readable(context.bank, loan));
    },
    loanEarlyRepaymentAmount(_, { locId }, context) {
      const loan = ownLoanOnLine(context, locId);
      return { ...earlyRepaymentQuoteOf(context.bank, loan), ...savingOf(context.bank, loan) };
    },
    loanDocument: (_, { locId }, context) =>
      writePdf(agreementOf(currentCustomer(context), ownLoanOnLine(context, locId))),
    simulatedInstallmentBreakdown(_, { input }, { bank }) {
      const holidayMonths = input.holidayMonths ?? 0;
      const isPossible = input.tenor >= 1 && holidayMonths >= 0 && input.tenor + holidayMonths <= LONGEST_SIMULATION;
      if (!isPossible || input.principal.lte(0)) throw outsideTariff();
      const terms = { ...input, initialFee: input.oneTimeFee, holidayMonths };
      return datedScheduleOf(terms, bank.clock.today()).map(toLoanInstalment);
    },
  },
  Mutation: {
    async repayLoanEarly(_, { input }, context) {
      const loan = ownLoanOnLine(context, input.locId);
      await executePayment(context, {
        operation: 'repayLoanEarly',
        requestId: input.requestId,
        amount: null,
        knownRefusal: () => invalidInput('Declined.'),
        execute({ bank }) {
          repayEarly(bank, loan, input);
          return { id: loan.id };
        },
      });
      return toLoanDetails(loan);
    },
  },
  Customer: {
    loansOverview: ({ id }, _, { bank }) => ({
      totalInstallmentAmount: monthlyTotalOf(loansOf(bank, id).filter((loan) => isOnLine(loan) && isActive(loan))),
    }),
  },
};
