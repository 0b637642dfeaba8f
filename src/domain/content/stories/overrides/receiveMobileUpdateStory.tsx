/*
 * Shows the story only when its feature flag is on and the customer's consent to phone calls is
 * stored as false. Its one button is a component that can have this story alone evaluated again.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { KivStoryCtaButtons } from '../../marketing/KivStoryCtaButtons';
import { MarketingPreferencesDocument } from '../../marketing/mobileUpdates.generated';
import { RECEIVE_MOBILE_UPDATE_SLUG } from '../storySlugs';
import { decide, hide, type StoryOverride } from './StoryOverride';

/** Invites customers who have refused marketing calls to allow them. */
export const receiveMobileUpdateOverrideFn: StoryOverride = async (story, context) => {
  // Comes before the query, so that with the flag off no preferences are requested.
  if (!context.isCustomerFeatureFlagEnabled('customer_telemarketing_consent')) return hide(story);

  // A re-evaluation follows a change of the consent, when a cached answer could still hold the old
  // one.
  const { data } = await apolloClient.query({ query: MarketingPreferencesDocument, fetchPolicy: 'network-only' });
  const onReEvaluateStory = () => context.dispatch(context.reEvaluateStories([RECEIVE_MOBILE_UPDATE_SLUG]));
  // A consent that is missing or null is no refusal and hides the story.
  return decide(story, data?.customer.preferences?.marketingConsents?.phoneCalls === false, {
    buttons: [{ render: () => <KivStoryCtaButtons onReEvaluateStory={onReEvaluateStory} /> }],
  });
};
