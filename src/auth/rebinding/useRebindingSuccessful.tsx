import './texts';
import { CustomerExtendedStatus } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { finishedRebinding } from './actions/completion';

const APPLICANTS = [CustomerExtendedStatus.Created, CustomerExtendedStatus.Submitted];

export function useRebindingSuccessful() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isVisible = useTypedSelector((state) => state.rebinding.isSuccessModalVisible);
  const isLoading = useTypedSelector((state) => state.auth.isLoadingApi);
  const isApplicant = useTypedSelector(({ auth: { extendedStatus } }) =>
    APPLICANTS.some((one) => one === extendedStatus),
  );
  const words = isApplicant ? 'application' : 'canUseNow';

  function finish() {
    if (!isLoading) void dispatch(finishedRebinding());
  }

  const rebindingSuccessModal = (
    <SuccessMenuModal
      isVisible={isVisible}
      menuTitle={t(`iam.deviceRebinding.complete.${words}.title`)}
      menuDescription={t(`iam.deviceRebinding.complete.${words}.description`)}
      primaryButton={{ label: t(`iam.deviceRebinding.complete.${words}.cta`), isLoading, onPress: finish }}
      onClose={finish}
    />
  );
  return { rebindingSuccessModal };
}
