import './texts';
import { useEffect } from 'react';
import { lazyScreen } from '#/core/navigation/lazyScreen';
import { selectIsStepUpVisible } from '#/core/state/authSelectors';
import { closeStepUp } from '#/core/state/authSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedBottomUpModal } from '#/designKit/modal/AnimatedBottomUpModal';
import { useLastShown } from '#/designKit/modal/useLastShown';
import { setStatusBar } from '#/designKit/topNavBar/statusBar';

const StepUpAuthentication = lazyScreen(async () => (await import('./StepUpAuthentication')).StepUpAuthentication);

/** Stands above every stack, and shows while an operation waits for the customer to prove themselves once more. */
export function StepUpAuthenticationModal() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isVisible = useTypedSelector(selectIsStepUpVisible);
  const isBusy = useTypedSelector((state) => state.auth.isLoadingApi);
  const pendingRequest = useTypedSelector((state) => state.auth.stepUpAdditionalData);
  const request = useLastShown(isVisible, pendingRequest);

  useEffect(() => {
    if (isVisible) setStatusBar('dark-content');
  }, [isVisible]);

  return (
    <AnimatedBottomUpModal
      isVisible={isVisible}
      isUninterrupted
      aria-label={t('iam.stepUp.title')}
      onBackButtonPress={isBusy ? undefined : () => dispatch(closeStepUp())}
    >
      {/* The next step-up can begin before this one has slid away. */}
      {request && <StepUpAuthentication key={request.userActionReferenceId} request={request} />}
    </AnimatedBottomUpModal>
  );
}
