/*
 * Submits a basket order, unless it would leave an existing plan as it was. The old terms are
 * compared with the new ones first, and the submission then reports back through the callbacks.
 */
import type { AppError } from '#/core/errors/AppError';
import { useSubmission } from '#/core/submission/useSubmission';
import { type BasketOrder, placeBasketOrder } from './placeBasketOrder';

type Allocation = { ric: string; percentage: number | string };

/** What a plan buys before it is changed. */
type OldBasketData = {
  orderAmount: number;
  recurringDays: readonly number[];
  allocations: readonly Allocation[];
};

type Options = {
  oldBasketData?: OldBasketData;
  onOrderCompleted: () => void;
  onNoOrderChanges: () => void;
  onRefused: (error: AppError) => void;
};

/**
 * The terms are compared as text, so both sides need the same order of days and assets and the
 * same type of percentage: [1, 15] and [15, 1] count as different.
 */
const termsOf = (amount: number, days: readonly number[], allocations: readonly Allocation[]) =>
  JSON.stringify([amount, days, allocations.map(({ ric, percentage }) => [ric, percentage])]);

/**
 * The paying account is not compared, so a new account alone is no change.
 */
const hasOrderChanged = ({ orderAmount, recurringDays, basketInput }: BasketOrder, old: OldBasketData) =>
  termsOf(orderAmount, recurringDays, basketInput.allocations) !==
  termsOf(old.orderAmount, old.recurringDays, old.allocations);

export function useOrderPlacement({ oldBasketData, onOrderCompleted, onNoOrderChanges, onRefused }: Options) {
  const submission = useSubmission(placeBasketOrder, { onDone: onOrderCompleted, onRefused });

  return {
    submission,
    isPlacingOrder: submission.isSubmitting,
    // Without `oldBasketData` there is nothing to compare, and the order is submitted.
    placeOrder(order: BasketOrder) {
      if (oldBasketData && !hasOrderChanged(order, oldBasketData)) onNoOrderChanges();
      else submission.submit(order);
    },
  };
}
