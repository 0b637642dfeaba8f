/*
 * Reads one post and chooses the frame that supplies its way of joining, then draws it through
 * FeaturedPost. Reading starts in useFeaturedItem, and the post's invitation code then feeds
 * useCampaignSteps. A post with several rewards and no code of its own goes through
 * RewardChoiceFrame, and any other through JoinCampaignFrame, which hands over the button. Both
 * frames pass their own refetch to a render function, so that one pull on the page renews the post
 * and the joining state together.
 */
import { useEffect } from 'react';
import { Tagger } from '#/core/analytics/Tagger';
import { needsNoCatch } from '#/core/graphql/useQueryState';
import { useFeaturedItem } from '#/domain/content/posts/useFeaturedItem';
import { stripRegistrationInvitationCode } from '#/domain/rewards/campaigns/formatCampaign';
import { JoinCampaignFrame } from '../detail/JoinCampaignFrame';
import { RewardChoiceFrame } from '../detail/RewardChoiceFrame';
import { useCampaignSteps } from '../detail/useCampaignSteps';
import { discoverTaggings } from '../discoverTaggings';
import type { FeaturedPostMetadata } from '../FeaturedPostMetadata';
import { FeaturedPost } from './FeaturedPost';

type Props = FeaturedPostMetadata & { source?: string };

/** Any post without a page of its own. A campaign's post has the button that joins it. */
export function DynamicPost({ source, entryId, title, backgroundImage, ...wanted }: Props) {
  const item = useFeaturedItem({ ...wanted, id: entryId });
  const post = item.featuredPost;
  const slug = post?.slug;
  const campaign = useCampaignSteps(post?.invitationCode);

  // The slug comes from the post that was read, so nothing is tracked while it loads or when it
  // isn't found. A new source for the same post is tracked again.
  useEffect(() => {
    if (slug) Tagger.track(discoverTaggings.view_featured_post, { slug, source });
  }, [slug, source]);

  // The post's own code wins over its list of rewards. Until the post is there the list is empty,
  // so loading and failure are shown inside JoinCampaignFrame. A post with rewards then switches
  // frames, which mounts FeaturedPost anew.
  const rewards = post?.invitationCode ? [] : (post?.invitationCodesConfigsCollection?.items ?? []);
  if (rewards.length > 0) {
    return (
      <RewardChoiceFrame
        codes={rewards.flatMap((reward) => stripRegistrationInvitationCode(reward?.invitationCode) || [])}
      >
        {(refetchChoice) => (
          <FeaturedPost
            item={{ ...item, refetch: () => needsNoCatch(Promise.all([item.refetch(), refetchChoice()])) }}
            backgroundImage={backgroundImage}
          />
        )}
      </RewardChoiceFrame>
    );
  }
  return (
    <JoinCampaignFrame post={post}>
      {(joinButton, refetchButton) => (
        <FeaturedPost
          item={{
            ...item,
            // Promise.all settles the refresh only once all three reads have succeeded, or as soon
            // as one fails.
            refetch: () => needsNoCatch(Promise.all([item.refetch(), campaign.refetch(), refetchButton()])),
          }}
          backgroundImage={backgroundImage}
          primaryBtn={joinButton}
          steps={campaign.steps}
          areStepsLoading={campaign.isLoading}
        />
      )}
    </JoinCampaignFrame>
  );
}
