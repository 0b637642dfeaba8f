/*
 * Maps each earnings route name to its component. The route table imports this module dynamically,
 * so whatever is imported here loads with it.
 */
import { CashbackDetailScreen } from './CashbackDetailScreen';
import { CashbackSpendingBenefitScreen } from './CashbackSpendingBenefitScreen';
import { CashbackEarningScreen, CashRewardsEarningScreen, ZephyrEarningScreen } from './earningScreens';
import { UnlimitedCashbackIntroScreen } from './UnlimitedCashbackIntroScreen';

/**
 * A new screen needs the same key here, in the route table and in RouteParams.
 */
export const screens = {
  CashbackDetail: CashbackDetailScreen,
  CashbackEarning: CashbackEarningScreen,
  CashbackSpendingBenefit: CashbackSpendingBenefitScreen,
  CashRewardsEarning: CashRewardsEarningScreen,
  UnlimitedCashbackIntro: UnlimitedCashbackIntroScreen,
  ZephyrEarning: ZephyrEarningScreen,
};
