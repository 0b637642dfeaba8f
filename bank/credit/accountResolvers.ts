import { Decimal } from 'decimal.js';
import { balanceOf } from '../activities/ledger.ts';
import { currentCustomer } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Resolvers } from '../frame/domain.ts';
import { repaymentOf } from '../statements/periods.ts';
import { availableCredit, findCreditAccount, fpsTermsOf, maySpend } from './creditAccounts.ts';

const inHkd = (amount: Decimal) => ({ amount, currency: 'HKD' as const });

export const accountResolvers = {
  Query: {
    creditAccount: (_, __, context) => findCreditAccount(context.bank, currentCustomer(context).id),
    recurringRepayments: (_, __, context) =>
      findCreditAccount(context.bank, currentCustomer(context).id)?.repaymentRules ?? [],
  },
  Mutation: {
    checkCreditRiskPaymentStatus(_, { input }, context) {
      const { id } = currentCustomer(context);
      const account = findCreditAccount(context.bank, id);
      if (input.customerId !== id || account?.id !== input.accountId) throw forbidden('credit account');
      return { isApproved: maySpend(account) };
    },
  },
  CreditAccount: {
    balances(account, _, { bank }) {
      const spent = Decimal.min(balanceOf(bank, account.id, 'HKD'), 0);
      return {
        availableBalance: inHkd(availableCredit(bank, account)),
        outstandingBalance: inHkd(spent.abs()),
        creditSpentBalance: inHkd(spent),
        remainingStatementBalance: () => inHkd(repaymentOf(bank, account.id).remaining),
        repaidSinceStatement: () => inHkd(repaymentOf(bank, account.id).repaid),
      };
    },
    creditAccountDpd: ({ currentDpd }) => ({ currentDpd }),
    isDrp: () => false,
    fpsUsageAndStatus: (account, _, { bank }) => fpsTermsOf(bank, account),
    fpsTransferFee(account, _, { bank }) {
      const { chargeRate, monthlyFreeOfChargeTransferLimit, promotional } = fpsTermsOf(bank, account);
      return { feeRate: chargeRate, threshold: monthlyFreeOfChargeTransferLimit, promotional };
    },
  },
} satisfies Resolvers;
