import type { ReactNode } from 'react';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { CancelPolicySuccessModal } from './CancelPolicySuccessModal';
import type { PolicyCancellation } from './usePolicyCancellation';

type Props = { cancellation: PolicyCancellation; children: ReactNode };

export function CancellationFrame({ cancellation: { submission, success, refund, errorAlert }, children }: Props) {
  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      {children}
      <CancelPolicySuccessModal isVisible={success.isVisible} refund={refund} onClose={success.hide} />
      {errorAlert}
    </SubmissionFrame>
  );
}
