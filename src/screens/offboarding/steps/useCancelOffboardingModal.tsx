import '../texts';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { cancelOffboarding } from '../serverActions';

/** The way out of a closure that the bank has on record. The step renders `cancelModal`. */
export function useCancelOffboardingModal() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isLoading = useTypedSelector((state) => state.offboarding.isLoadingApi);
  const { isVisible, show, hide } = useIsVisible();

  const keepButton: ButtonRecord = { label: t('offboarding.keep'), isDisabled: isLoading, onPress: show };
  const cancelModal = (
    <PopupAlert
      isVisible={isVisible}
      isLoading={isLoading}
      title={t('offboarding.cancel.title')}
      description={t('offboarding.cancel.description')}
      primaryButton={{ label: t('offboarding.cancel.cta'), onPress: () => dispatch(cancelOffboarding()).finally(hide) }}
      secondaryButton={{ label: t('common.back'), onPress: hide }}
      onCancel={hide}
    />
  );

  return { keepButton, cancelModal, isStepLoading: isLoading && !isVisible };
}
