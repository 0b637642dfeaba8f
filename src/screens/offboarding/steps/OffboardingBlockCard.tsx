import '../texts';
import { PageNote } from '#/components/groundPage/PageNote';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { blockOffboardingCard } from '../serverActions';
import { OffboardingStepContainer } from './OffboardingStepContainer';
import { useCancelOffboardingModal } from './useCancelOffboardingModal';

export function OffboardingBlockCard() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { keepButton, cancelModal, isStepLoading } = useCancelOffboardingModal();

  return (
    <OffboardingStepContainer
      image="offboardingBlockCard"
      subtitle={t('offboarding.blockCard.title')}
      description={t('offboarding.blockCard.description')}
      primaryBtn={{
        label: t('offboarding.blockCard.cta'),
        isLoading: isStepLoading,
        onPress: () => dispatch(blockOffboardingCard()),
      }}
      tertiaryBtn={keepButton}
    >
      <PageNote isVisible description={t('offboarding.blockCard.note')} />
      {cancelModal}
    </OffboardingStepContainer>
  );
}
