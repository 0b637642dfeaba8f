/*
 * Enrols the customer in a miles campaign and puts the result straight into the cached lists of
 * joined campaigns. The submission sends the mutation, whose answer carries a card campaign or an
 * investment campaign to add. Hooks that watch those lists then show it without another reading.
 */
import '#/domain/orders/texts';
import type { ApolloCache } from '@apollo/client';
import { apolloClient } from '#/core/graphql/apolloClient';
import { done, type Submission } from '#/core/submission/Submission';
import {
  EnrolZephyrCampaignDocument,
  type EnrolZephyrCampaignMutation,
  ZephyrCashbackCampaignsDocument,
  ZephyrInvestmentCampaignsDocument,
} from '#/domain/rewards/zephyr/zephyrCampaigns.generated';
import { JOINED } from './useEnrolledZephyrCampaigns';

type Enrolment = { campaignId: string };

/**
 * Removes an older entry with the same id before adding the new one at the end, so there are no
 * duplicates: a, b joined with a gives b, a.
 */
const withJoined = <Campaign extends Enrolment>(known: readonly Campaign[], joined: Campaign) => [
  ...known.filter(({ campaignId }) => campaignId !== joined.campaignId),
  joined,
];

/** The customer's campaigns show it at once, however late they are read again. */
function addToJoined(
  cache: ApolloCache,
  { cardCampaign, investmentCampaign }: EnrolZephyrCampaignMutation['enrolZephyrCampaign'],
) {
  // The variables must equal those the lists are read with, since the cache keeps a separate entry
  // for each set. If the list was not read before, or the answer has no card campaign, nothing is
  // written.
  cache.updateQuery(
    { query: ZephyrCashbackCampaignsDocument, variables: JOINED },
    (known) => known && cardCampaign && { zephyrCampaignsV2: withJoined(known.zephyrCampaignsV2, cardCampaign) },
  );
  cache.updateQuery(
    { query: ZephyrInvestmentCampaignsDocument, variables: JOINED },
    (known) =>
      known &&
      investmentCampaign && {
        zephyrInvestmentCampaigns: withJoined(known.zephyrInvestmentCampaigns, investmentCampaign),
      },
  );
}

export const enrolInZephyrCampaign: Submission<Enrolment, Enrolment> = {
  name: 'EnrolZephyrCampaign',
  title: 'order.campaign',
  tellsApart: { campaignId: true },
  // The request id travels in the context, not among the mutation's variables.
  async send({ campaignId }, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: EnrolZephyrCampaignDocument,
      variables: { campaignId },
      context: { requestId },
      // Runs when the answer arrives, and does nothing if it holds no data.
      update: (cache, { data: answer }) => answer && addToJoined(cache, answer.enrolZephyrCampaign),
    });
    return data && done({ campaignId });
  },
};
