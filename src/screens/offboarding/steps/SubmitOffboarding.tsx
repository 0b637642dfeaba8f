import '../texts';
import { useState } from 'react';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import type { ClosingProps } from '../useCloseAccount';
import { OffboardingChecklist } from './OffboardingChecklist';
import { OffboardingStepContainer } from './OffboardingStepContainer';
import { useCancelOffboardingModal } from './useCancelOffboardingModal';
import { WithChecklist } from './WithChecklist';

export function SubmitOffboarding({ closing }: ClosingProps) {
  const t = useTranslation();
  const { keepButton, cancelModal, isStepLoading } = useCancelOffboardingModal();
  const [isUnderstood, setIsUnderstood] = useState(false);

  return (
    <WithChecklist>
      {({ items, isClear }) => (
        <OffboardingStepContainer
          isFinal
          image="generalGoodbye"
          backgroundColor={Colors.Supporting.background}
          subtitle={t('offboarding.submit.title')}
          description={t('offboarding.submit.description')}
          footerChildren={
            <Checkbox text={t('offboarding.submit.checkbox')} checked={isUnderstood} onChange={setIsUnderstood} />
          }
          primaryBtn={{
            label: t('offboarding.submit.cta'),
            isDisabled: !isClear || !isUnderstood,
            isLoading: isStepLoading || closing.submission.isSubmitting,
            onPress: closing.close,
          }}
          tertiaryBtn={keepButton}
        >
          <OffboardingChecklist items={items} />
          {cancelModal}
        </OffboardingStepContainer>
      )}
    </WithChecklist>
  );
}
