import './texts';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { finishedRebinding } from './actions/completion';

export function useRebindingSuccessful() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isVisible = useTypedSelector((state) => state.rebinding.isSuccessModalVisible);
  const isLoading = useTypedSelector((state) => state.auth.isLoadingApi);

  function finish() {
    if (!isLoading) void dispatch(finishedRebinding());
  }

  const rebindingSuccessModal = (
    <SuccessMenuModal
      isVisible={isVisible}
      menuTitle={t('iam.deviceRebinding.complete.canUseNow.title')}
      menuDescription={t('iam.deviceRebinding.complete.canUseNow.description')}
      primaryButton={{ label: t('iam.deviceRebinding.complete.canUseNow.cta'), isLoading, onPress: finish }}
      onClose={finish}
    />
  );
  return { rebindingSuccessModal };
}
