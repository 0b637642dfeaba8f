/*
 * Ties the two route names to their screens, for the feature's dynamic import.
 */
import { ApproveRequestFlowScreen } from './approve/ApproveRequestFlowScreen';
import { RequestPaymentFlowScreen } from './ask/RequestPaymentFlowScreen';

export const screens = { RequestPaymentFlow: RequestPaymentFlowScreen, ApproveRequestFlow: ApproveRequestFlowScreen };
