import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain, DueWork } from '../../frame/domain.ts';
import { executeOnce, nothingLeftOf } from '../../frame/executeOnce.ts';
import type { CardOnFileInput } from '../../frame/schema.generated.ts';
import { addMonths, dayOf, HOUR, later, startOfDay } from '../../frame/time.ts';
import { findObstacle, mainCardOf, ownCard } from '../cards.ts';
import { refusal } from '../refusal.ts';
import { spend } from '../spend.ts';

interface Subscription {
  readonly id: string;
  readonly customerId: string;
  readonly serviceCodeName: keyof typeof SERVICES;
  readonly accountNumber: string;
  /** The card that pays its monthly bills, and how many have come since. */
  onFile?: { cardId: string; consentedAt: string; bills: number };
}

declare module '../../frame/domain.ts' {
  interface BankState {
    merchantSubscriptions: Subscription[];
  }
}

const SERVICES = {
  SKYLARK_MOBILE: { merchant: 'Skylark Mobile', amount: '198' },
  HARBOUR_BROADBAND: { merchant: 'Harbour Broadband', amount: '268' },
} as const;

const BILLING_TIME = 9 * HOUR;

const SEEDS = [
  ['ada', 'SKYLARK_MOBILE', '55500101'],
  ['ada', 'SKYLARK_MOBILE', '55500188'],
  ['ada', 'HARBOUR_BROADBAND', '55500101'],
  ['grace', 'HARBOUR_BROADBAND', '70214456'],
] as const;

const subscriptionsOf = (bank: Bank, customerId: string) =>
  bank.state.merchantSubscriptions.filter((subscription) => subscription.customerId === customerId);

/** Those that don't charge the card in use. */
function waitingSubscriptionsOf(bank: Bank, customerId: string) {
  const cardId = mainCardOf(bank, customerId)?.id;
  return subscriptionsOf(bank, customerId).filter(({ onFile }) => onFile?.cardId !== cardId);
}

function submit(bank: Bank, customerId: string, { accountIds, hasConsented }: CardOnFileInput) {
  const chosen = subscriptionsOf(bank, customerId).filter(({ id }) => accountIds.includes(id));
  const card = mainCardOf(bank, customerId);
  if (chosen.length !== accountIds.length) throw forbidden('subscription');
  if (!hasConsented || chosen.length === 0) throw invalidInput('Consent and at least one account are needed.');
  if (!card || findObstacle(bank, card, { isOnline: false }) || card.linkedAccountType !== 'CREDIT') {
    throw refusal('NotForSubscriptions');
  }
  for (const each of chosen) each.onFile = { cardId: card.id, consentedAt: bank.clock.now().toISOString(), bills: 0 };
  return chosen;
}

/** A merchant whose card has ended asks for its money in another way from then on. */
function charge(bank: Bank, subscription: Subscription, onFile: NonNullable<Subscription['onFile']>) {
  const { customerId, serviceCodeName } = subscription;
  onFile.bills += 1;
  const card = ownCard(bank, customerId, onFile.cardId);
  const { declined } = spend(bank, card, { kind: 'purchase', ...SERVICES[serviceCodeName] });
  if (declined === 'ended') subscription.onFile = undefined;
}

function* dueBills(bank: Bank): Iterable<DueWork> {
  for (const subscription of bank.state.merchantSubscriptions) {
    const { onFile } = subscription;
    if (!onFile) continue;
    const day = addMonths(dayOf(onFile.consentedAt), onFile.bills + 1);
    yield { at: later(startOfDay(day), BILLING_TIME), run: () => charge(bank, subscription, onFile) };
  }
}

export const cardOnFile: Domain = {
  name: 'cardOnFile',
  schema: new URL('./schema.graphql', import.meta.url),
  seed({ state }) {
    state.merchantSubscriptions = SEEDS.map(([name, serviceCodeName, accountNumber], position) => ({
      id: `subscription-${position + 1}`,
      customerId: CAST[name].id,
      serviceCodeName,
      accountNumber,
    }));
  },
  dueWork: dueBills,
  closure: {
    close(bank, customerId) {
      for (const subscription of subscriptionsOf(bank, customerId)) subscription.onFile = undefined;
    },
  },
  resolvers: {
    Query: {
      cardOnFileAccounts: (_, __, context) => waitingSubscriptionsOf(context.bank, currentCustomer(context).id),
    },
    Mutation: {
      submitCardOnFile(_, { input }, context) {
        const { bank, requestId } = context;
        const customerId = currentCustomer(context).id;
        const moved = executeOnce(bank, { customerId, operation: 'submitCardOnFile', requestId }, () =>
          submit(bank, customerId, input),
        );
        // A new card has none of them yet.
        const waiting = waitingSubscriptionsOf(bank, customerId);
        if (moved.some(({ id }) => waiting.some((each) => each.id === id))) throw nothingLeftOf(requestId);
        return moved;
      },
    },
  },
};
