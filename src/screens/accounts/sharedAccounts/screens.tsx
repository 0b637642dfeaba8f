/*
 * Gathers the components behind the shared account routes into one object, including two small
 * stacks made here. The route table imports this module dynamically, so the static imports below
 * are loaded along with it.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { SharedAccountApprovalScreen } from './detail/SharedAccountApprovalScreen';
import { SharedAccountDetailScreen } from './detail/SharedAccountDetailScreen';
import { SharedAccountInvitationScreen } from './detail/SharedAccountInvitationScreen';
import { SharedAccountStakeholderDetailScreen } from './detail/SharedAccountStakeholderDetailScreen';
import { SharedAccountHomeScreen } from './home/SharedAccountHomeScreen';
import { SharedAccountOpeningIconScreen, SharedAccountOpeningNameScreen } from './opening/lookScreens';
import { SharedAccountOpeningChooseInviteesScreen } from './opening/SharedAccountOpeningChooseInviteesScreen';
import { SharedAccountOpeningNicknameScreen } from './opening/SharedAccountOpeningNicknameScreen';
import { SharedAccountOpeningReviewScreen } from './opening/SharedAccountOpeningReviewScreen';
import { SharedAccountOpeningSuccessScreen } from './opening/SharedAccountOpeningSuccessScreen';

/**
 * Opens on the detail screen unless a navigation names another screen of the stack. The detail
 * screen needs a sharedAccountId, so whoever navigates here has to supply the params of the nested
 * screen.
 */
function SharedAccountDetailStack() {
  return <FeatureStack name={Routes.SharedAccountDetailStack} initialRouteName={Routes.SharedAccountDetail} />;
}

/**
 * Starts at the name step, which takes no params; the later steps depend on what the earlier ones
 * pass on.
 */
function SharedAccountOpeningStack() {
  return <FeatureStack name={Routes.SharedAccountOpeningStack} initialRouteName={Routes.SharedAccountOpeningName} />;
}

/**
 * The keys have to equal the route names in routes.ts, since that is what links a route to its
 * component. A new route needs an entry in both places.
 */
export const screens = {
  SharedAccountHome: SharedAccountHomeScreen,
  SharedAccountDetailStack,
  SharedAccountDetail: SharedAccountDetailScreen,
  SharedAccountInvitation: SharedAccountInvitationScreen,
  SharedAccountApproval: SharedAccountApprovalScreen,
  SharedAccountStakeholderDetail: SharedAccountStakeholderDetailScreen,
  SharedAccountOpeningStack,
  SharedAccountOpeningName: SharedAccountOpeningNameScreen,
  SharedAccountOpeningIcon: SharedAccountOpeningIconScreen,
  SharedAccountOpeningChooseInvitees: SharedAccountOpeningChooseInviteesScreen,
  SharedAccountOpeningNickname: SharedAccountOpeningNicknameScreen,
  SharedAccountOpeningReview: SharedAccountOpeningReviewScreen,
  SharedAccountOpeningSuccess: SharedAccountOpeningSuccessScreen,
};
