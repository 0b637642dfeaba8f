import '#/domain/orders/texts';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { CardNamePreferences, ReplaceCardInput } from '#/core/graphql/schema.generated';
import type { AppDispatch } from '#/core/state/types';
import { done, type Submission } from '#/core/submission/Submission';
import { setCardReplacementData } from '#/domain/cards/cardReplacement';
import { refetchCardAccountInfo } from '#/domain/cards/data/cardQueries';
import { UpdateCustomerMetadataPreferencesDocument } from '#/domain/customer/customer.generated';
import { CardReplacementOfRequestDocument, ReplaceCardDocument } from './replacement.generated';

export type ReplacementOrder = {
  input: ReplaceCardInput;
  /** Only when the bank may hold another. */
  cardNamePreference?: CardNamePreferences;
};

type NewCard = { newCardId: string; expiry: string };

export const replaceCard = (dispatch: AppDispatch): Submission<ReplacementOrder, NewCard> => ({
  name: 'ReplaceCard',
  title: 'order.card',
  tellsApart: {
    input: { cardId: true, reason: true, reasonV2: true, cardType: true, reviewedFee: false },
    cardNamePreference: false,
  },

  async prepare(order) {
    await dispatch(performTmxProfiling());
    const { cardNamePreference } = order;
    if (cardNamePreference) {
      // The bank may keep it even if this order fails, so from now on each order says which name it wants.
      dispatch(setCardReplacementData({ hasSentNamePreference: true }));
      await apolloClient.mutate({
        mutation: UpdateCustomerMetadataPreferencesDocument,
        variables: { input: { preferences: { cardNamePreference } } },
      });
    }
    return order;
  },

  async send({ input }, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: ReplaceCardDocument,
      variables: { input },
      context: { requestId },
    });
    return data?.replaceCard && done(data.replaceCard);
  },

  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: CardReplacementOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return data?.cardReplacementOfRequest && done(data.cardReplacementOfRequest);
  },

  refresh: () => Promise.all([refetchCardAccountInfo(), refetchActivitiesAndBalances()]),
});
