/*
 * Sends a card to be scratched as a submission and offers it to the screen as a promise. The
 * submission knows how to send the order and how to find out later whether it went through. The
 * hook keeps the promise's two callbacks in a ref, and the submission's outcome settles them.
 */
import '#/domain/orders/texts';
import { useRef } from 'react';
import type { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { RedeemScratchCardDocument, ScratchCardsDocument } from '#/domain/rewards/scratchCards/scratchCards.generated';
import { isScratched, type ScratchCardRecord } from '#/domain/rewards/scratchCards/summary';

type Order = { cardId: string; campaignId: string | undefined };

export const redeemScratchCard: Submission<Order, ScratchCardRecord> = {
  name: 'RedeemScratchCard',
  title: 'order.scratchCard',
  tellsApart: { cardId: true, campaignId: false },
  // The campaign is not sent: the card's id and the request id are the whole input.
  async send({ cardId }, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: RedeemScratchCardDocument,
      variables: { input: { cardId, requestId } },
    });
    return data && done(data.redeemScratchCard);
  },
  // Looks for proof that an earlier order was carried out: the card must be listed and already
  // scratched. Otherwise the answer is null.
  async find({ order: { cardId, campaignId } }) {
    // Goes past the cache, which may still hold the card as it was before.
    const { data } = await apolloClient.query({
      query: ScratchCardsDocument,
      variables: { campaignId },
      fetchPolicy: 'network-only',
    });
    const card = data?.scratchCards.find(({ id }) => id === cardId);
    return card && isScratched(card) ? done(card) : null;
  },
  refresh: refetchActivitiesAndBalances,
};

/** `redeem` settles once the bank has spoken. Meanwhile the submission's frame may show its page. */
export function useRedeemScratchCard(campaignId: string | undefined) {
  const waiting = useRef<{ resolve: () => void; reject: (error: AppError) => void }>(undefined);
  const submission = useSubmission(redeemScratchCard, {
    onDone: () => waiting.current?.resolve(),
    onRefused: (error) => waiting.current?.reject(error),
  });

  const redeem = ({ id }: { id: string }) =>
    new Promise<void>((resolve, reject) => {
      // Has to be set before submitting, so that the outcome finds callbacks to settle.
      waiting.current = { resolve, reject };
      submission.submit({ cardId: id, campaignId });
    });

  return { submission, redeem };
}
