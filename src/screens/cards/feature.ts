import { timeoutPromise } from '#/auth/login/timeoutPromise';
import type { Feature } from '#/core/features/feature';
import { Event } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { noteHeard, readUnheard } from '#/core/submission/unheard';
import { cardsReducer } from '#/domain/cards/cardsSlice';
import { cardRoutes } from './routes';

const rereadCards = async () => (await import('#/domain/cards/data/cardQueries')).catchUpOnCards();

/** No login waits longer to learn that a lock was made. */
const PATIENCE = 3000;

/** The customer is told of a lock whose answer was lost, unless the card is locked. */
const settleLock = (): AppThunk<Promise<void>> => async (_, getState) => {
  const unheard = await readUnheard(getState().auth.customerId);
  if (!unheard.some(({ id }) => id === 'BlockCard')) return;
  const { readMainCardAgain } = await import('#/domain/cards/data/cardQueries');
  const card = await Promise.race([readMainCardAgain(), timeoutPromise(PATIENCE)]);
  if (card?.isBlocked) noteHeard('BlockCard');
};

export const cardsFeature: Feature = {
  name: 'cards',
  routes: cardRoutes,
  errors: async () => (await import('./CardsErrors')).CardsErrors,
  catchUp: rereadCards,
  onLogin: async () => settleLock(),
  reducers: { cards: cardsReducer },
  events: async () => ({
    // The bank locks a card when it stops a payment.
    [Event.ActivityUpdatedEvent]: [rereadCards],
    [Event.ManualProvisioningEvent]: [(await import('./manualProvisioning')).manualProvisioning],
  }),
};
