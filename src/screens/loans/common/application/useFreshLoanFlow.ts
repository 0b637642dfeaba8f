import { useOwnFlow } from '#/core/state/flow/useOwnFlow';
import { resetFlow } from '../state/cashLoanSlice';

/** Consents and outcome belong to one application, of whichever loan. */
export const useFreshLoanFlow = () => useOwnFlow('cashLoan', resetFlow);
