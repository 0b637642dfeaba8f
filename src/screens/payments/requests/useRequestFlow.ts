import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import type { ApproveRequestData, ApproveRequestSteps } from '#/domain/payments/requests/approveRequestFlow';
import type { RequestPaymentData, RequestPaymentSteps } from '#/domain/payments/requests/requestPaymentFlow';
import { closeFlow, jumpToStep, openFlow, type SyncData, setData } from '#/domain/payments/transfers/paymentsSlice';

type Flow = 'approveRequest' | 'requestPayment';
type Opening = {
  syncData?: SyncData<ApproveRequestData> | SyncData<RequestPaymentData>;
  syncStep?: ApproveRequestSteps | RequestPaymentSteps;
};

const open =
  (flow: Flow, { syncData = [], syncStep }: Opening): AppThunk<() => void> =>
  (dispatch, getState) => {
    const beneath = getState().payments.activeFlow;
    dispatch(openFlow(flow));
    for (const { key, value } of syncData) dispatch(setData(key, value));
    if (syncStep) dispatch(jumpToStep(syncStep));
    return () => void dispatch(closeFlow({ flow, beneath }));
  };

/** Makes the flow the active one for as long as the screen lives, and says whether it is. */
export function useRequestFlow(flow: Flow, opening: Opening = {}): boolean {
  const dispatch = useTypedDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const start = useEffectEvent(() => {
    setIsOpen(true);
    return dispatch(open(flow, opening));
  });
  useLayoutEffect(() => start(), []);
  return useTypedSelector((state) => state.payments.activeFlow === flow) && isOpen;
}
