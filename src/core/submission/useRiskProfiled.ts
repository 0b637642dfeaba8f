import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { useTypedDispatch } from '#/core/state/hooks';
import type { Submission } from '#/core/submission/Submission';

/** The submission, with the phone's risk profile taken before each sending. */
export function useRiskProfiled<Order, Result>(submission: Submission<Order, Result>): Submission<Order, Result> {
  const dispatch = useTypedDispatch();
  return {
    ...submission,
    async prepare(order) {
      await dispatch(performTmxProfiling());
      return order;
    },
  };
}
