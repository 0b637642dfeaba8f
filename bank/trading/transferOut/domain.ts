import { childrenOf, isKind } from '../../activities/activities.ts';
import { executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { findCashAccount } from '../../investments/cash/cashAccount.ts';
import { lockedLimitFactors } from '../../payments/limits/restrictions.ts';
import { lockedPayeeFactors } from '../../payments/payees/payees.ts';
import { BROKERS } from './brokers.ts';
import { dueTransfersOut, refusalOf, transferableOf, transferOut } from './transfers.ts';

const transferOfRequest = (context: Context, requestId: string) => {
  const { id } = currentCustomer(context);
  return context.bank.state.stockTransfersOut.find(
    (transfer) => transfer.customerId === id && transfer.requestId === requestId,
  );
};

export const stockTransfersOut: Domain = {
  name: 'stockTransfersOut',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    bank.state.stockTransfersOut = [];
  },
  dueWork: dueTransfersOut,
  investmentsOf: (bank, customerId) => ({
    isInvested: false,
    hasOpenOrders: bank.state.stockTransfersOut.some(
      (transfer) => transfer.customerId === customerId && transfer.status === 'PENDING',
    ),
  }),
  resolvers: {
    Query: {
      canTransferOut: (_, __, context) => Boolean(findCashAccount(context.bank, currentCustomer(context).id)),
      transferableStocks: (_, { exchangeCountryCode, supportedLanguage }, context) =>
        transferableOf(context.bank, currentCustomer(context).id, exchangeCountryCode).map(
          ({ instrument, available }) => {
            const name = (supportedLanguage === 'ZH_HK' && instrument.nameZh) || instrument.nameEn;
            return {
              ric: instrument.ric,
              title: `${name} (${instrument.market === 'HK' ? instrument.ric : `${instrument.ticker}.US`})`,
              exchangeCountryCode,
              sharesQuantity: available,
              lotSize: exchangeCountryCode === 'HK' ? instrument.lotSize : null,
              supportFractionalTrading: instrument.isFractional,
            };
          },
        ),
      brokers: (_, { exchangeCountryCode }) => [...BROKERS[exchangeCountryCode]],
      stockTransferOutOfRequest: (_, { requestId }, context) => transferOfRequest(context, requestId),
    },
    Mutation: {
      async submitStockTransferOut(_, { input }, context) {
        const { requestId } = context;
        if (!requestId) throw invalidInput('The request has no id.');
        await executePayment(context, {
          operation: 'submitStockTransferOut',
          requestId,
          amount: null,
          knownRefusal: () => refusalOf('DETAILS'),
          execute: ({ bank, customer }) =>
            transferOut(bank, customer.id, requestId, input, (summary) =>
              requireStepUp(
                context,
                { userAction: 'transfer_stocks_out', input, summary },
                { allowedAuthFactors: lockedPayeeFactors(bank, customer.id) ?? lockedLimitFactors(bank, customer.id) },
              ),
            ),
        });
        const transfer = transferOfRequest(context, requestId);
        if (!transfer) throw invalidInput('There is no such transfer.');
        return transfer;
      },
    },
    ActivityInvestmentStockTransferOutGroup: {
      items: (group, _, { bank }) => childrenOf(bank, group).filter(isKind('ActivityInvestmentStockTransferOutItem')),
    },
  },
};
