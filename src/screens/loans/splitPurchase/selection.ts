import { Decimal } from 'decimal.js';
import { useQueryState } from '#/core/graphql/useQueryState';
import { type EligiblePurchaseFragment, useSplitPurchaseLoanPricingTableV3Query } from './splitPurchase.generated';

export type Selection = readonly EligiblePurchaseFragment[];

export const totalOf = (selection: Selection) => Decimal.sum(0, ...selection.map(({ amount }) => amount)).toNumber();

export const idsOf = (selection: Selection) => selection.map(({ transactionId }) => transactionId);

export const useSelectionPricing = (selection: Selection) =>
  useQueryState(
    useSplitPurchaseLoanPricingTableV3Query({
      variables: { input: { transactionIds: idsOf(selection) } },
      fetchPolicy: 'no-cache',
    }),
    (data) => data.splitPurchaseLoanPricingTableV3,
  );
