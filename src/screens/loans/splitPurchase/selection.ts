/*
 * Holds the arithmetic for a set of chosen purchases. Purchases that are paid back and those that
 * are not count against separate limits, and pricing is requested by transaction id alone.
 */
import { Decimal } from 'decimal.js';
import { useQueryState } from '#/core/graphql/useQueryState';
import {
  type EligiblePurchaseFragment,
  type EligiblePurchasesQuery,
  useSplitPurchaseLoanPricingTableV3Query,
} from './splitPurchase.generated';

export type Selection = readonly EligiblePurchaseFragment[];

/**
 * The leading 0 gives an empty selection a total of 0, as Decimal.sum needs an argument. Decimal
 * adds 0.1 and 0.2 to exactly 0.3.
 */
export const totalOf = (selection: Selection) => Decimal.sum(0, ...selection.map(({ amount }) => amount)).toNumber();

type Room = Pick<EligiblePurchasesQuery['eligiblePurchases'], 'maxOnLine' | 'maxPaidBack'>;

/** Whether one loan can take on all of them. */
export const fitsInto = ({ maxOnLine, maxPaidBack }: Room, selection: Selection) =>
  totalOf(selection.filter(({ isPaidBack }) => !isPaidBack)) <= maxOnLine &&
  totalOf(selection.filter(({ isPaidBack }) => isPaidBack)) <= maxPaidBack;

export const idsOf = (selection: Selection) => selection.map(({ transactionId }) => transactionId);

export const useSelectionPricing = (selection: Selection) =>
  useQueryState(
    useSplitPurchaseLoanPricingTableV3Query({
      variables: { input: { transactionIds: idsOf(selection) } },
      fetchPolicy: 'no-cache',
    }),
    (data) => data.splitPurchaseLoanPricingTableV3,
  );
