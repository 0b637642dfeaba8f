import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import {
  ZephyrCampaignEnrolledScreen,
  ZephyrCashbackCampaignDetailScreen,
  ZephyrInvestmentCampaignDetailScreen,
} from './campaigns/campaignScreens';
import { ZephyrLanding } from './entry/ZephyrEntryScreen';
import { ZephyrAddAccountForCampaignEnrollScreen, ZephyrAddAccountForPostOnboardScreen } from './linking/invitations';
import { ZephyrAccountInputScreen } from './linking/ZephyrAccountInputScreen';
import { ZephyrTnCScreen } from './linking/ZephyrTnCScreen';

/** The linking as one of the offers after the opening of an account. */
function ZephyrPostOnboardingStack() {
  return (
    <FeatureStack
      name={Routes.ZephyrPostOnboardingStack}
      initialRouteName={Routes.ZephyrAddAccountForPostOnboardScreen}
    />
  );
}

export const screens = {
  ZephyrEntry: ZephyrLanding,
  ZephyrAddAccountForCampaignEnrollScreen,
  ZephyrAccountInputScreen,
  ZephyrTnCScreen,
  ZephyrCampaignEnrolledScreen,
  ZephyrCashbackCampaignDetailScreen,
  ZephyrInvestmentCampaignDetailScreen,
  ZephyrPostOnboardingStack,
  ZephyrAddAccountForPostOnboardScreen,
};
