import { afterOlderAnswers } from '#/core/graphql/afterOlderAnswers';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { CreditAccountDocument } from '#/domain/credit/credit.generated';
import { type CardSummaryFragment, GetMainCardDocument, LatestCardDocument } from '../cards.generated';
import { CardFallbackDocument } from './cardData.generated';

export type Card = CardSummaryFragment;

export const GET_CARD_TAG = { squad: Squad.CARDS, journey: Journey.GET_CARD };

const logged = (debugMessage: string) => (error: unknown) => {
  Logger.error(error, { debugMessage }, GET_CARD_TAG);
  return undefined;
};

export const getMainCardData = (): Promise<Card | undefined> =>
  apolloClient
    .query({ query: GetMainCardDocument })
    .then(({ data }) => data?.customer.mainCard ?? undefined, logged('GetMainCardQuery failed'));

/** Nothing when the bank could not be asked. */
export const getIsCreditAccountExists = (): Promise<boolean | undefined> =>
  apolloClient
    .query({ query: CreditAccountDocument })
    .then(({ data }) => Boolean(data?.creditAccount), logged('getIsCreditAccountExists failed'));

/** A reading that is already on its way may not know of what has just been done, so it isn't joined. */
const anew = { fetchPolicy: 'network-only', context: { queryDeduplication: false } } as const;

export async function getLatestCardInfo(): Promise<(Card & { cardId: string }) | undefined> {
  const { data } = await apolloClient.query({ query: LatestCardDocument, ...anew });
  return data?.latestCard ? { ...data.latestCard, cardId: data.latestCard.id } : undefined;
}

export async function getCardFallbackPreference(): Promise<boolean | undefined> {
  const { data } = await apolloClient.query({ query: CardFallbackDocument });
  return data?.cardFallback?.isEnabled;
}

export async function refetchCardInfo(): Promise<void> {
  await apolloClient.query({ query: GetMainCardDocument, ...anew });
}

const readBothCards = () =>
  Promise.all([refetchCardInfo(), getLatestCardInfo()]).then(
    () => undefined,
    logged('The cards could not be read again'),
  );

const outlastOlderReadings = () => afterOlderAnswers(['isBlocked'], readBothCards);

/** The main card as the bank has it now, or nothing when the bank cannot be asked. */
export function readMainCardAgain(): Promise<Card | undefined> {
  outlastOlderReadings();
  return refetchCardInfo().then(getMainCardData, logged('The card could not be read again'));
}

/** Reads both cards again after a change that the bank has confirmed. A failure is only logged. */
export function refetchCardAccountInfo(): Promise<void> {
  outlastOlderReadings();
  return readBothCards();
}

/** Only cards that a screen is showing are asked for. */
export const catchUpOnCards = () =>
  apolloClient.refetchQueries({
    include: 'active',
    onQueryUpdated: ({ queryName }) => queryName === 'GetMainCard' || queryName === 'LatestCard',
  });
