import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { executeOnce } from '../../frame/executeOnce.ts';
import type { CardOnFileInput } from '../../frame/schema.generated.ts';
import { findObstacle, mainCardOf } from '../cards.ts';
import { refusal } from '../refusal.ts';

interface Subscription {
  readonly id: string;
  readonly customerId: string;
  readonly serviceCodeName: string;
  readonly accountNumber: string;
  onFile?: { cardId: string; consentedAt: string };
}

declare module '../../frame/domain.ts' {
  interface BankState {
    merchantSubscriptions: Subscription[];
  }
}

const SEEDS = [
  ['ada', 'SKYLARK_MOBILE', '55500101'],
  ['ada', 'SKYLARK_MOBILE', '55500188'],
  ['ada', 'HARBOUR_BROADBAND', '55500101'],
  ['grace', 'HARBOUR_BROADBAND', '70214456'],
] as const;

const subscriptionsOf = (bank: Bank, customerId: string) =>
  bank.state.merchantSubscriptions.filter((subscription) => subscription.customerId === customerId);

function submit(bank: Bank, customerId: string, { accountIds, hasConsented }: CardOnFileInput) {
  const chosen = subscriptionsOf(bank, customerId).filter(({ id }) => accountIds.includes(id));
  const card = mainCardOf(bank, customerId);
  if (chosen.length !== accountIds.length) throw forbidden('subscription');
  if (!hasConsented || chosen.length === 0) throw invalidInput('Consent and at least one account are needed.');
  if (!card || findObstacle(bank, card, { isOnline: false }) || card.linkedAccountType !== 'CREDIT') {
    throw refusal('NotForSubscriptions');
  }
  for (const each of chosen) each.onFile = { cardId: card.id, consentedAt: bank.clock.now().toISOString() };
  return chosen;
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
  resolvers: {
    Query: {
      cardOnFileAccounts(_, __, context) {
        const { id } = currentCustomer(context);
        const cardId = mainCardOf(context.bank, id)?.id;
        return subscriptionsOf(context.bank, id).filter(({ onFile }) => onFile?.cardId !== cardId);
      },
    },
    Mutation: {
      submitCardOnFile(_, { input }, context) {
        const { bank, requestId } = context;
        const customerId = currentCustomer(context).id;
        return executeOnce(bank, { customerId, operation: 'submitCardOnFile', requestId }, () =>
          submit(bank, customerId, input),
        );
      },
    },
  },
};
