/*
 * Press handlers for the deposit banners: they record the press for analytics and then open the
 * matching flow. Tracking comes first in both, so the event is sent before the screen changes.
 */
import { Tagger } from '#/core/analytics/Tagger';
import type { CasaNewFundCampaignRewardType, CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { RampletEvents, rampletTaggings } from '#/screens/accounts/ramplet/rampletTaggings';
import { navigateToTimeDepositOpening } from '#/screens/accounts/timeDeposits/navigateToTimeDepositOpening';
import { TimeDepositEntryPoints } from '#/screens/accounts/timeDeposits/timeDepositTaggings';
import { trackTimeDepositEntry } from '#/screens/accounts/timeDeposits/trackTimeDepositEntry';

export function goToCreateTimeDeposit(denomination: string) {
  trackTimeDepositEntry(TimeDepositEntryPoints.TIME_DEPOSIT_HUB_ENTRY_ACCOUNT_LIST_BANNER);
  navigateToTimeDepositOpening({ denomination });
}

/**
 * The denomination is optional here, unlike in the time deposit handler above.
 */
export function getToCreateNewFund(rewardType: CasaNewFundCampaignRewardType, denomination?: CurrencyCode) {
  // Spreading an undefined denomination adds nothing, so the event then has no such key instead of
  // an undefined value.
  Tagger.track(rampletTaggings[RampletEvents.RAMPLET_HOMEPAGE_HALF_BANNER], {
    ...(denomination && { denomination }),
    rewardType,
  });
  // The detail page gets the denomination as it is, and so has to cope with undefined.
  NavigationService.navigateWithParams(Routes.CasaNewFundStack, {
    screen: 'CasaNewFundDetail',
    params: { initDenomination: denomination },
  });
}
