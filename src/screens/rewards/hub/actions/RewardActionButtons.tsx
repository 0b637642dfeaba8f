import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useIsRewardsHub2Enabled } from '../useIsRewardsHub2Enabled';
import { type ActionButton, ActionButtonKey } from './ActionButton';
import { OverviewButtons } from './OverviewButtons';
import type { useOverviewData } from './useOverviewData';

export const REWARD_HUB_V1_LAYOUT = {
  buttonWidthRatio: 0.4,
  buttonHeightRatio: 0.15,
  rowsDisplayed: 2,
  rowMarginBottom: Spacings.M,
  marginTopButtonCount: 2,
} as const;

export const REWARD_HUB_V2_LAYOUT = {
  buttonWidthRatio: 0.37,
  buttonHeightRatio: 0.16,
  rowsDisplayed: 1,
  rowMarginBottom: 0,
  marginTopButtonCount: 0,
} as const;

type Look = { iconName: KivIconName; gradient: GradientColors; open: () => void };

const LOOKS: Record<ActionButtonKey, Look> = {
  interest: {
    iconName: 'investments',
    gradient: Gradients.Benefit.Interest,
    open: () => NavigationService.navigateWithParams(Routes.InterestEarning),
  },
  cashback: {
    iconName: 'rewards',
    gradient: Gradients.Benefit.Cashback,
    open: () => NavigationService.navigateWithParams(Routes.CashbackDetail),
  },
  promotions: {
    iconName: 'promotions',
    gradient: Gradients.Main.S6PurplePink,
    open: () => NavigationService.navigateWithParams(Routes.CashRewardsEarning),
  },
  rewards: {
    iconName: 'creditCard',
    gradient: Gradients.Main.BrandDebit,
    open: () => NavigationService.navigateWithParams(Routes.CVP3SpendingReward),
  },
  zephyr: {
    iconName: 'Zephyr',
    gradient: Gradients.Text.Debit,
    open: () => NavigationService.navigateWithParams(Routes.ZephyrEntry),
  },
  lumenpoint: {
    iconName: 'Lumen',
    gradient: Gradients.Main.Lumen,
    open: () => NavigationService.navigateWithParams(Routes.LumenEntry),
  },
};

/** What the customer has earned, each with the way to its page. */
export function RewardActionButtons({ amounts }: Pick<ReturnType<typeof useOverviewData>, 'amounts'>) {
  const t = useTranslation();
  const { width } = useDimensions();
  const layout = useIsRewardsHub2Enabled() ? REWARD_HUB_V2_LAYOUT : REWARD_HUB_V1_LAYOUT;

  const buttons = Object.values(ActionButtonKey).map((name): ActionButton => {
    const { iconName, gradient, open } = LOOKS[name];
    return {
      name,
      label: t(`discover.rewards.hub.action.${name}`),
      isLoading: false,
      // The card's own rewards are a page, not a balance.
      ...(name === 'rewards' ? undefined : amounts[name]),
      onPress: open,
      icon: { type: 'icon', iconName },
      iconBackground: { type: 'gradient', gradient },
    };
  });

  return (
    <OverviewButtons
      buttons={buttons}
      buttonSize={{ width: layout.buttonWidthRatio * width, height: layout.buttonHeightRatio * width }}
    />
  );
}
