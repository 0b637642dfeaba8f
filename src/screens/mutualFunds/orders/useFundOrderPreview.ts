import { useRef } from 'react';
import type { MutualFundOrderSide } from '#/core/graphql/schema.generated';
import { getTradeSuccessOrderSchedule, type PartialOrderSchedule } from '#/screens/activity/orders/orderSchedule';
import { useMutualFundOrderScheduleLazyQuery } from '../common/fundProduct.generated';

type Options = {
  isin: string;
  orderSide: MutualFundOrderSide;
  validateBeforeSubmit: () => boolean;
  /** A plan has no dates of its own. */
  skipOrderSchedule?: boolean;
};

/** Checks an order and learns its dates before the customer reviews it. Dates that cannot be read are left out. */
export function useFundOrderPreview({ isin, orderSide, validateBeforeSubmit, skipOrderSchedule }: Options) {
  const [readSchedule, { data, loading }] = useMutualFundOrderScheduleLazyQuery({
    fetchPolicy: 'network-only',
    errorPolicy: 'ignore',
  });
  const running = useRef<Promise<boolean>>(undefined);
  const orderSchedule = data?.mutualFundOrderSchedule;

  async function previewOrder(): Promise<boolean> {
    if (!validateBeforeSubmit()) return false;
    if (!skipOrderSchedule) await readSchedule({ variables: { input: { isin, orderSide } } }).catch(() => undefined);
    return true;
  }

  return {
    orderSchedule,
    isOrderPreviewLoading: loading,
    /** Presses that come while one is under way share its outcome. */
    onPreviewOrder(): Promise<boolean> {
      running.current ??= previewOrder().finally(() => {
        running.current = undefined;
      });
      return running.current;
    },
    /** The dates of the order that was placed, completed by those that were shown before. */
    scheduleOf: (order: PartialOrderSchedule) => getTradeSuccessOrderSchedule(order, orderSchedule),
  };
}
