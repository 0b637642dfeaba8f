import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox, type InsightsBoxProps } from '#/designKit/insightsBox/InsightsBox';
import { AwaitedNotice } from '../../common/AwaitedNotice';
import type { useUsTradeActivation } from './useUsTradeActivation';

type Props = Pick<InsightsBoxProps, 'isVisible' | 'hasPointer' | 'containerStyle'> & {
  onPress: () => void;
  showButton?: boolean;
  /** Nobody knows yet whether it will be visible. */
  isAwaited?: boolean;
};

export function UsTradeActivationTooltip({ onPress, showButton = true, isAwaited = false, isVisible, ...box }: Props) {
  const t = useTranslation();
  const label = t('investments.onboarding.activateUsTrade.activate.label');
  const notice = (
    <InsightsBox
      hasPointer={false}
      {...box}
      isVisible={isVisible || isAwaited}
      type="blue"
      description={t('investments.onboarding.activateUsTrade.description')}
      primaryBtn={showButton ? { label, isDisabled: isAwaited, onPress } : undefined}
    />
  );
  return isAwaited ? <AwaitedNotice>{notice}</AwaitedNotice> : notice;
}

/** For a page that shows one of several notices, or stacks them. */
export const usTradingNotice = (activation: ReturnType<typeof useUsTradeActivation>) => ({
  isVisible: activation.isVisible || activation.isAwaited,
  element: <UsTradeActivationTooltip {...activation} />,
});
