/*
 * Runs an exchange order through the shared submission flow and tracks each outcome before the
 * caller’s handler hears of it. Orders that are done or processing are tracked as taken, refused
 * ones with their error code.
 */
import { Tagger } from '#/core/analytics/Tagger';
import type { AppError } from '#/core/errors/AppError';
import { useSubmission } from '#/core/submission/useSubmission';
import { exchangeTaggings, fxTaggings, outcomeAttributes } from '../fxTaggings';
import type { FxOrderFragment } from './order.generated';
import type { ExchangeOrder } from './orderFx';
import { orderFx } from './orderFx';

type Handlers = {
  /** Without `onProcessing`, the shared page shows until the bank has decided. */
  onDone(result: FxOrderFragment, order: ExchangeOrder): void;
  onProcessing?(result: FxOrderFragment | undefined, order: ExchangeOrder, requestId: string): void;
  onRefused(error: AppError): void;
};

function tagTaken() {
  Tagger.track(fxTaggings.fx_flow_completion);
  Tagger.track(exchangeTaggings.EXCH_CONFIRM_FX_SINGLE_ORDER, outcomeAttributes());
}

export function useOrderFx({ onDone, onProcessing, onRefused }: Handlers) {
  return useSubmission(orderFx, {
    onDone(result, order) {
      tagTaken();
      onDone(result, order);
    },
    onProcessing:
      onProcessing &&
      ((result, order, requestId) => {
        // With no handler from the caller the key stays undefined, rather than holding a function
        // that only tracks, so the submission can tell the two cases apart.
        tagTaken();
        onProcessing(result, order, requestId);
      }),
    onRefused(error) {
      // The same event as for a taken order, told apart by the error code in its attributes.
      Tagger.track(exchangeTaggings.EXCH_CONFIRM_FX_SINGLE_ORDER, outcomeAttributes(error.errorCode));
      onRefused(error);
    },
  });
}
