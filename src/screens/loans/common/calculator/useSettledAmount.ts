import { useDebouncedValue } from '#/components/hooks/useDebouncedValue';

const SETTLING_TIME = 200;

/** The amount to ask a price for: nothing while the customer is still typing or dragging. */
export const useSettledAmount = (amount: number | undefined) =>
  useDebouncedValue(amount, SETTLING_TIME) === amount ? amount : undefined;
