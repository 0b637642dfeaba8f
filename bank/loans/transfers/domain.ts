import { checkOrConfirm } from '../../bills/billNumbers.ts';
import { limitUseOf } from '../../bills/billOrders.ts';
import { findLiveCreditAccount } from '../../credit/creditAccounts.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import type { BalanceTransferApplicationInput, LocProductType } from '../../frame/schema.generated.ts';
import { addMonths, startOfDay } from '../../frame/time.ts';
import { checkLimits } from '../../payments/limits/limits.ts';
import { obstaclesTo } from '../borrowing/mayBorrow.ts';
import { submitOnLine } from '../card/submitOnLine.ts';
import { pricingTableOf } from '../pricing/pricingTableOf.ts';
import { TARIFFS } from '../pricing/tariffs.ts';
import {
  dueLapsedTransfers,
  type TransferKind,
  transferBalance,
  transferCapacityOf,
  transferRules,
} from './balanceTransfer.ts';

const kindOf = (productType: LocProductType): TransferKind =>
  productType === 'PAYMENT_HOLIDAY_BALANCE_TRANSFER' ? 'PAYMENT_HOLIDAYS' : 'BALANCE_TRANSFER';

function limitsOf(context: Context, kind: TransferKind) {
  const { bank } = context;
  const { id } = currentCustomer(context);
  const line = findLiveCreditAccount(bank, id);
  if (!line) return undefined;
  const { tenors, initialFeeRate: feeRate = '0', holidayMonths = 0 } = TARIFFS[kind];
  const firstInstalmentDate = startOfDay(addMonths(bank.clock.today(), holidayMonths + 1));
  const rejectionCodes = obstaclesTo(bank, id, kind);
  return {
    ...transferCapacityOf(bank, line, kind),
    tenors,
    feeRate,
    holidayMonths,
    firstInstalmentDate,
    rejectionCodes,
  };
}

const submit = (context: Context, kind: TransferKind, input: BalanceTransferApplicationInput) =>
  submitOnLine(context, kind, input.requestId, (bank, customerId) =>
    transferBalance(bank, customerId, kind, input, (bill, order) =>
      checkOrConfirm(context, bill, () => checkLimits(bank, limitUseOf(bank, bill)), {
        loan: { ...order, requestId: undefined },
      }),
    ),
  );

export const balanceTransfers: Domain = {
  name: 'balanceTransfers',
  schema: new URL('./schema.graphql', import.meta.url),
  loanKinds: { BALANCE_TRANSFER: transferRules, PAYMENT_HOLIDAYS: transferRules },
  dueWork: dueLapsedTransfers,
  resolvers: {
    Query: {
      balanceTransferLimits: (_, { productType }, context) => limitsOf(context, kindOf(productType)),
      balanceTransferMaxLoanAmountForTenors: (_, __, context) =>
        limitsOf(context, 'BALANCE_TRANSFER') ?? { loanAmounts: [] },
      balanceTransferPricingV2: (_, { input }) => pricingTableOf(kindOf(input.productType), input.amount),
    },
    Mutation: {
      submitBalanceTransferApplication: (_, { input }, context) => submit(context, 'BALANCE_TRANSFER', input),
      submitPaymentHolidaysApplication: (_, { input }, context) => submit(context, 'PAYMENT_HOLIDAYS', input),
    },
  },
};
