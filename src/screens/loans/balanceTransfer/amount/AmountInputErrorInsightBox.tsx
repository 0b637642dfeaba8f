import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Theme } from '#/designKit/theme/Theme';
import type { AmountError } from './amountChecks';

const KEYS = 'lending.balanceTransfer.application.amountErrors.insight';

const raiseDailyLimit = () => NavigationService.navigateWithParams(Routes.SetLocalTransferLimitModal);

function raiseCreditLimit() {
  NavigationService.goBack();
  NavigationService.navigateWithParams(Routes.CreditLimitIncrease, { navAnimation: NavigationAnimation.FromBottom });
}

type Props = AmountError & { canApplyForLimitUpdate: boolean };

export function AmountInputErrorInsightBox({ errorCode, interpolate, canApplyForLimitUpdate }: Props) {
  const t = useTranslation();
  const box = (key: 'dailyLimitRemaining' | 'creditLimit', onPress: () => void) => (
    <InsightsBox
      borderRadius={Theme.borderRadius.l}
      isVisible
      description={t(`${KEYS}.${key}`, interpolate)}
      primaryBtn={{ label: t(`${KEYS}.${key}.cta`), onPress }}
    />
  );

  if (errorCode === 'DAILY_LIMIT_MAXIMUM') {
    return (
      <InsightsBox
        borderRadius={Theme.borderRadius.l}
        isVisible
        description={t(`${KEYS}.dailyLimitMaximum`, interpolate)}
      />
    );
  }
  if (errorCode === 'DAILY_LIMIT_REMAINING') return box('dailyLimitRemaining', raiseDailyLimit);
  return errorCode === 'CREDIT_LIMIT' && canApplyForLimitUpdate ? box('creditLimit', raiseCreditLimit) : null;
}
