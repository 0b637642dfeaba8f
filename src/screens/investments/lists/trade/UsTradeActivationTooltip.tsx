import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox, type InsightsBoxProps } from '#/designKit/insightsBox/InsightsBox';

type Props = Pick<InsightsBoxProps, 'isVisible' | 'hasPointer' | 'containerStyle'> & {
  onPress: () => void;
  showButton?: boolean;
};

export function UsTradeActivationTooltip({ onPress, showButton = true, ...box }: Props) {
  const t = useTranslation();
  return (
    <InsightsBox
      hasPointer={false}
      {...box}
      type="blue"
      description={t('investments.onboarding.activateUsTrade.description')}
      primaryBtn={
        showButton ? { label: t('investments.onboarding.activateUsTrade.activate.label'), onPress } : undefined
      }
    />
  );
}
