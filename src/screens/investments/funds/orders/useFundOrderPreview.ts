import { useRef, useState } from 'react';
import { isFuture } from '#/components/dates/comparisons';
import type { MutualFundOrderSide } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { getTradeSuccessOrderSchedule, type PartialOrderSchedule } from '#/domain/funds/orderSchedule';
import {
  type MutualFundOrderScheduleQuery,
  useMutualFundOrderScheduleLazyQuery,
} from '../common/fundProduct.generated';

const POLL_INTERVAL = 15_000;

const isBeforeCutOff = ({ placementTime }: PartialOrderSchedule) => Boolean(placementTime && isFuture(placementTime));

type Options = {
  isin: string;
  orderSide: MutualFundOrderSide;
  /** The review is open. */
  isReviewing: boolean;
  validateBeforeSubmit: () => boolean;
  /** A plan has no dates of its own. */
  skipOrderSchedule?: boolean;
};

/** Checks an order and learns its dates before the customer reviews it. Dates that cannot be read are left out. */
export function useFundOrderPreview({
  isin,
  orderSide,
  isReviewing,
  validateBeforeSubmit,
  skipOrderSchedule,
}: Options) {
  const [readSchedule, { loading, refetch }] = useMutualFundOrderScheduleLazyQuery({
    fetchPolicy: 'network-only',
    errorPolicy: 'ignore',
  });
  const running = useRef<Promise<boolean>>(undefined);
  const [orderSchedule, setOrderSchedule] = useState<PartialOrderSchedule>();

  /** After the cut-off an order gets the next dealing day. Until then the dates hold, whatever becomes of a reading. */
  async function keepDates(reading: Promise<{ data?: MutualFundOrderScheduleQuery }>) {
    const answer = await reading.catch(() => undefined);
    const read = answer?.data?.mutualFundOrderSchedule;
    setOrderSchedule((last) => read ?? (last && isBeforeCutOff(last) ? last : undefined));
  }

  usePollWhileShown(() => keepDates(refetch()), POLL_INTERVAL, { skip: !isReviewing || skipOrderSchedule });

  async function previewOrder(): Promise<boolean> {
    if (!validateBeforeSubmit()) return false;
    if (!skipOrderSchedule) await keepDates(readSchedule({ variables: { input: { isin, orderSide } } }));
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
