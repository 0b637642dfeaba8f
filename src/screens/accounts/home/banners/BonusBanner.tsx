/*
 * Turns a running new-fund campaign into a promotion banner and, on press, opens that campaign's
 * detail screen with its currency already chosen.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { NewFundPromotionBannerItem } from '#/domain/deposits/newFunds/NewFundPromotionBannerItem';
import { useCasaNewFundCampaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';

/** Offers Ramplet's bonus interest while a campaign runs. */
export function BonusBanner() {
  // Takes the first entry of the campaigns object; with none, the destructuring gives undefined
  // and nothing is rendered.
  const [campaign] = Object.values(useCasaNewFundCampaign().campaigns);
  if (!campaign) return null;
  const { denomination, upToReward } = campaign;

  const onPress = () =>
    NavigationService.navigateWithParams(Routes.CasaNewFundStack, {
      screen: 'CasaNewFundDetail',
      params: { initDenomination: denomination },
    });
  return <NewFundPromotionBannerItem item={{ denomination, maxRate: upToReward.cashInterestRate, onPress }} />;
}
