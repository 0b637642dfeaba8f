/*
 * Builds the hub's action buttons and sizes them to the screen. LOOKS gives each key its icon,
 * background and target page, and the amounts come from the caller under the same keys, in the
 * shape that useOverviewData returns. The order of ActionButtonKey becomes the order of the
 * buttons, which OverviewButtons then draws.
 */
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

type Look = Pick<ActionButton, 'icon' | 'iconBackground' | 'onPress'>;

const lookOf = (iconName: KivIconName, gradient: GradientColors, onPress: () => void): Look => ({
  icon: { type: 'icon', iconName },
  iconBackground: { type: 'gradient', gradient },
  onPress,
});

/**
 * The Record type asks for an entry for every key, so a key added to ActionButtonKey does not
 * compile until it has a look here. The navigation sits inside functions and runs on a press, not
 * when the table is built.
 */
const LOOKS: Record<ActionButtonKey, Look> = {
  interest: lookOf('investments', Gradients.Benefit.Interest, () =>
    NavigationService.navigateWithParams(Routes.InterestEarning),
  ),
  cashback: lookOf('rewards', Gradients.Benefit.Cashback, () =>
    NavigationService.navigateWithParams(Routes.CashbackDetail),
  ),
  promotions: lookOf('promotions', Gradients.Main.S6PurplePink, () =>
    NavigationService.navigateWithParams(Routes.CashRewardsEarning),
  ),
  rewards: lookOf('creditCard', Gradients.Main.BrandDebit, () =>
    NavigationService.navigateWithParams(Routes.CVP3SpendingReward),
  ),
  zephyr: lookOf('Zephyr', Gradients.Text.Debit, () => NavigationService.navigateWithParams(Routes.ZephyrEntry)),
  lumenpoint: lookOf('Lumen', Gradients.Main.Lumen, () => NavigationService.navigateWithParams(Routes.LumenEntry)),
};

/** What the customer has earned, each with the way to its page. */
export function RewardActionButtons({ amounts }: Pick<ReturnType<typeof useOverviewData>, 'amounts'>) {
  const t = useTranslation();
  const { width } = useDimensions();
  const layout = useIsRewardsHub2Enabled() ? REWARD_HUB_V2_LAYOUT : REWARD_HUB_V1_LAYOUT;

  // The amounts are spread last so that their isLoading replaces the false above. Their refetch
  // comes along too, but goes no further, as the button components pick their props by name. For
  // rewards nothing is spread, so it keeps false and has no amount.
  const buttons = Object.values(ActionButtonKey).map(
    (name): ActionButton => ({
      ...LOOKS[name],
      name,
      label: t(`discover.rewards.hub.action.${name}`),
      isLoading: false,
      // The card's own rewards are a page, not a balance.
      ...(name === 'rewards' ? undefined : amounts[name]),
    }),
  );

  // Both ratios are taken of the screen's width, the height as well. At a width of 400 a button of
  // the first hub is at least 160 wide and 60 high, one of the second 148 and 64.
  return (
    <OverviewButtons
      buttons={buttons}
      buttonSize={{ width: layout.buttonWidthRatio * width, height: layout.buttonHeightRatio * width }}
    />
  );
}
