/*
 * Activates a scheme offer for the customer and reports how that went. The submission describes
 * how to send the request, how to look up its outcome and what to read again; the hook binds it to
 * one offer id and adds an alert for refusals.
 */
import '#/domain/orders/texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { MastercardRewardOfferLanguageCode } from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import {
  ActivateMastercardOfferDocument,
  MastercardRewardOffersAdjustmentsDocument,
  MastercardRewardOffersDocument,
} from '../offers.generated';

const activateOffer: Submission<string, true> = {
  name: 'ActivateMastercardOffer',
  title: 'order.offer',
  tellsApart: true,
  async send(id, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: ActivateMastercardOfferDocument,
      variables: { id },
      context: { requestId },
      // At once wherever the offer shows, however late the offers are read again.
      update(cache, { data: answer }) {
        // The id under which Apollo stores this offer. Changing that one entry updates the queries
        // that refer to it.
        const offer = cache.identify({ __typename: 'MastercardRewardOffer', id });
        if (answer?.activateMastercardOffer.activated) cache.modify({ id: offer, fields: { activated: () => true } });
      },
    });
    // Success rests on the server's own flag; an answer without it yields undefined instead of
    // done.
    return data?.activateMastercardOffer.activated ? done(true) : undefined;
  },
  // Checks the offer list for the flag. The fixed locale does no harm, as no text is used, and
  // "no-cache" keeps the English answer out of the cache.
  async find({ order: id }) {
    const { data } = await apolloClient.query({
      query: MastercardRewardOffersDocument,
      variables: { locale: MastercardRewardOfferLanguageCode.EnUs },
      fetchPolicy: 'no-cache',
    });
    return data?.mastercardRewardOffers.find((offer) => offer.id === id)?.activated ? done(true) : undefined;
  },
  refresh: () =>
    apolloClient.refetchQueries({
      include: [MastercardRewardOffersDocument, MastercardRewardOffersAdjustmentsDocument],
    }),
};

export function useActivateOffer(offerId: string) {
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const submission = useSubmission(activateOffer, {
    // The offer itself says that it is active.
    onDone() {},
    onRefused: ({ errorCode }) => openErrorAlert({ errorCodeToTranslate: errorCode }),
  });
  return { submission, errorAlert, activate: () => submission.submit(offerId) };
}
