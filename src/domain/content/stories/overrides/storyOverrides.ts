/*
 * Finds, for the slug of a story, the function that decides whether the story is shown and with
 * which buttons. The table gathers the overrides of the neighbouring modules and a few short ones
 * defined here. Lookups go through `findStoryOverride`, which first cuts the campaign's id from
 * the slug, and a story that is not in the table has no override.
 */
import { checkAdtrackingStoryStatus } from '#/core/analytics/adTracking';
import { config } from '#/core/config/config';
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { EditEmailScreenDocument } from '#/domain/customer/profile/contact.generated';
import { NotificationPreferencesDocument } from '#/domain/notifications/settings.generated';
import { AD_TRACKING_SLUG, RECEIVE_MOBILE_UPDATE_SLUG, VERIFY_EMAIL_SLUG } from '../storySlugs';
import { removeDetailCampaignId, rewardCampaignsOverrideFunctions } from './campaignStories';
import {
  CVP3DebitOverrideFn,
  cardActivationStoryOverrideFn,
  cardDeliverytoryOverrideFn,
  spendAutoSwitchStoryOverrideFn,
} from './cardStories';
import {
  balanceTransferStoryOverrideFn,
  creditLimitIncreaseStoryOverrideFn,
  getCreditStoryOverrideFn,
  manageCreditLimitStoryOverrideFn,
  pendingApplicationStoryOverrideFn,
  uploadCreditDocumentsStoryOverrideFn,
} from './creditStories';
import { receiveMobileUpdateOverrideFn } from './receiveMobileUpdateStory';
import { decide, hiddenOnFailure, type StoryOverride, withPress } from './StoryOverride';

/**
 * Has no condition on the customer. The slice keeps at most the first button, even if the story
 * brings more.
 */
const investAvailableOverrideFn = hiddenOnFailure(async (story) =>
  decide(story, true, {
    buttons: withPress(story, () => NavigationService.navigateWithParams(Routes.InvestmentsStack, {})).slice(0, 1),
  }),
);

/**
 * The configuration alone decides; nothing about the customer is read.
 */
const merchantInstalmentStoryOverrideFn: StoryOverride = async (story) =>
  decide(story, config.credit.enableMerchantInstalment, { buttons: withPress(story, () => {}) });

const pushNotificationStoryOverrideFn = hiddenOnFailure(async (story) => {
  // 'no-cache' asks the bank each time and leaves the answer out of Apollo's cache.
  const { data } = await apolloClient.query({ query: NotificationPreferencesDocument, fetchPolicy: 'no-cache' });
  // A missing preference counts as off and shows the story; only an explicit true hides it.
  return decide(story, data?.customer.preferences?.pushEnabled !== true);
});

const verifyEmailStoryOverrideFn = hiddenOnFailure(async (story) => {
  const { data } = await apolloClient.query({ query: EditEmailScreenDocument });
  // As above, an unknown state counts as not verified.
  return decide(story, data?.customer.emailVerified !== true);
});

const adTrackingStoryOverrideFn = hiddenOnFailure(async (story, { dispatch }) => {
  // Must finish before the next line, which reads the ad tracking state from the store and would
  // otherwise see what was there before the check.
  await dispatch(checkAdtrackingStoryStatus());
  const { isEnabled } = dispatch((_, getState) => getState().kivStory.sharedStoryState.adTracking);
  const openPrompt = () =>
    NavigationService.navigateWithParams(Routes.MarketingAdTrackingModal, {
      navAnimation: NavigationAnimation.FromBottom,
    });
  return decide(story, isEnabled, { buttons: withPress(story, openPrompt) });
});

/** By the slug that the content service gives the story. */
const storyOverrides: Record<string, StoryOverride> = {
  ...rewardCampaignsOverrideFunctions,
  CVP3_DEBIT: CVP3DebitOverrideFn,
  BALANCE_TRANSFER: balanceTransferStoryOverrideFn,
  CARD_ACTIVATION: cardActivationStoryOverrideFn,
  CARD_DELIVERY: cardDeliverytoryOverrideFn,
  SPEND_AUTO_SWITCH: spendAutoSwitchStoryOverrideFn,
  CREDIT_LIMIT_INCREASE: creditLimitIncreaseStoryOverrideFn,
  INVEST_AVAILABLE: investAvailableOverrideFn,
  GET_CREDIT: getCreditStoryOverrideFn,
  UPLOAD_CREDIT_DOCUMENTS: uploadCreditDocumentsStoryOverrideFn,
  PENDING_APPLICATION: pendingApplicationStoryOverrideFn,
  MERCHANT_INSTALMENT: merchantInstalmentStoryOverrideFn,
  MANAGE_CREDIT_LIMIT: manageCreditLimitStoryOverrideFn,
  PUSH_NOTIFICATION: pushNotificationStoryOverrideFn,
  [AD_TRACKING_SLUG]: adTrackingStoryOverrideFn,
  [VERIFY_EMAIL_SLUG]: verifyEmailStoryOverrideFn,
  [RECEIVE_MOBILE_UPDATE_SLUG]: receiveMobileUpdateOverrideFn,
};

/**
 * 'fee-waiver-campaign_c1' is looked up as 'fee-waiver-campaign'. A null or undefined slug becomes
 * '', which has no entry, so the result is undefined.
 */
export function findStoryOverride(slug: string | null | undefined): StoryOverride | undefined {
  const key = removeDetailCampaignId(slug ?? '');
  // The slug comes from outside, and a plain object also inherits names such as 'constructor'.
  // Without the check, such a slug would return an inherited function as if it were an override.
  return Object.hasOwn(storyOverrides, key) ? storyOverrides[key] : undefined;
}
