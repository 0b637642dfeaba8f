import { executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Domain } from '../../frame/domain.ts';
import { findInstrument } from '../../investments/instruments/catalogue.ts';
import {
  type CorporateAction,
  isOwed,
  isRightsIssue,
  ownCorporateAction,
  ratioOf,
  refusalOf,
  subscriptionCostOf,
} from './corporateActions.ts';
import { dueDividends } from './dividends.ts';
import { checkReviewedChoices, currencyOf, elect, readElection, subscriptionsOf, totalOf } from './elections.ts';
import { pastActionTexts, seedPastActions } from './pastActions.ts';
import { dueAnnouncements, seed } from './seed.ts';
import { dueCorporateActions } from './settlement.ts';

declare module '../../frame/domain.ts' {
  interface Sources {
    CorporateAction: CorporateAction;
  }
}

export const corporateActions: Domain = {
  name: 'corporateActions',
  schema: new URL('./schema.graphql', import.meta.url),
  texts: pastActionTexts,
  seed(bank) {
    seed(bank);
    seedPastActions(bank);
  },
  investmentsOf: (bank, customerId) => ({
    isInvested: false,
    hasOpenOrders: bank.state.corporateActions.some((action) => action.customerId === customerId && isOwed(action)),
  }),
  dependents: (bank, { kind, customerId }) => (kind === 'buying' ? subscriptionsOf(bank, customerId) : []),
  dueWork: (bank) => [...dueAnnouncements(bank), ...dueCorporateActions(bank), ...dueDividends(bank)],
  resolvers: {
    Query: {
      corporateActions(_, { statuses }, context) {
        const { id } = currentCustomer(context);
        return context.bank.state.corporateActions
          .filter(({ customerId, status }) => customerId === id && statuses.includes(status))
          .sort((a, b) => a.expiryDate.localeCompare(b.expiryDate));
      },
      corporateAction: (_, { id }, context) => ownCorporateAction(context.bank, currentCustomer(context).id, id),
      corporateActionOfRequest(_, { requestId }, context) {
        const { id } = currentCustomer(context);
        return context.bank.state.corporateActions.find(
          ({ customerId, requestIds }) => customerId === id && requestIds.includes(requestId),
        );
      },
      investmentVoluntaryCorporateActionRightsIssueTotalCostEstimation(_, { input }, context) {
        const action = ownCorporateAction(context.bank, currentCustomer(context).id, input.id);
        const { fee, total } = subscriptionCostOf(action, input.rightsQuantity);
        const currency = currencyOf(action.ric);
        return { fee: { amount: fee, currency }, totalAmount: { amount: total, currency } };
      },
    },
    Mutation: {
      async submitCorporateActionElection(_, { input }, context) {
        const { bank, requestId } = context;
        const customer = currentCustomer(context);
        const action = ownCorporateAction(bank, customer.id, input.id);
        if (!requestId) throw invalidInput('The request has no id.');
        const amounts = readElection(action, input);
        const total = totalOf(action, amounts);
        const { id } = await executePayment(context, {
          operation: 'submitCorporateActionElection',
          requestId,
          amount: isRightsIssue(action) && total > 0 ? subscriptionCostOf(action, total).amount : null,
          knownRefusal: () => refusalOf('DECLINED'),
          execute(execution) {
            checkReviewedChoices(action, input);
            return elect(execution, action, amounts, requestId);
          },
        });
        return ownCorporateAction(bank, customer.id, id);
      },
    },
    CorporateAction: {
      stockNameEn: ({ ric }) => findInstrument(ric)?.nameEn ?? ric,
      stockNameZhHk: ({ ric }) => findInstrument(ric)?.nameZh,
      choiceDividendDetails: ({ dividendPerShare }) => (dividendPerShare ? { dividendPerShare } : null),
      rightsIssueDetails: (action) =>
        action.subscriptionPrice ? { subscriptionPrice: action.subscriptionPrice, ratio: ratioOf(action) } : null,
    },
  },
};
