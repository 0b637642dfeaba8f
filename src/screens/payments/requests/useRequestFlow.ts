/*
 * Opens a payment flow in the store for a screen, fills it with the data and step the screen was
 * given, and closes it through `useOwnFlow`.
 */
import { useOwnFlow } from '#/core/state/flow/useOwnFlow';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { ApproveRequestData, ApproveRequestSteps } from '#/domain/payments/requests/approveRequestFlow';
import type { RequestPaymentData, RequestPaymentSteps } from '#/domain/payments/requests/requestPaymentFlow';
import { closeFlow, jumpToStep, openFlow, type SyncData, setData } from '#/domain/payments/transfers/paymentsSlice';

type Opening = {
  syncData?: SyncData<ApproveRequestData> | SyncData<RequestPaymentData>;
  syncStep?: ApproveRequestSteps | RequestPaymentSteps;
};

/** Makes the flow the active one for as long as the screen lives, and says whether it is. */
export function useRequestFlow(
  flow: 'approveRequest' | 'requestPayment',
  { syncData = [], syncStep }: Opening = {},
): boolean {
  const dispatch = useTypedDispatch();
  const isOwn = useOwnFlow(
    `payments.${flow}`,
    () => closeFlow(flow),
    () => {
      // Data and step are written into the flow once it is open, and the step comes last, so that
      // it starts with its data in place.
      dispatch(openFlow(flow));
      for (const { key, value } of syncData) dispatch(setData(key, value));
      if (syncStep) dispatch(jumpToStep(syncStep));
    },
  );
  // True takes both: the store names this flow as active, and this screen is its owner.
  return useTypedSelector((state) => state.payments.activeFlow === flow) && isOwn;
}
