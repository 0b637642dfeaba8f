import '../texts';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import { setCurrentStep } from '#/auth/rebinding/rebindingSlice';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';

export function IntroductionScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  return (
    <ExplanationPage
      picture="newDevice"
      title={t('iam.deviceRebinding.introduction.title')}
      description={t('iam.deviceRebinding.introduction.description')}
      tips={[
        { icon: 'idCard', text: t('iam.deviceRebinding.introduction.tip.idCard') },
        { icon: 'lockOn', text: t('iam.deviceRebinding.introduction.tip.proofs') },
      ]}
      primaryBtn={{
        label: t('iam.deviceRebinding.introduction.cta.hkid'),
        onPress: () => dispatch(setCurrentStep(RebindingStep.STEP_1_HKID_INPUT)),
      }}
      tertiaryBtn={{
        label: t('iam.deviceRebinding.cta.otherId'),
        onPress: () => dispatch(setCurrentStep(RebindingStep.STEP_1_ID_INPUT)),
      }}
    />
  );
}
