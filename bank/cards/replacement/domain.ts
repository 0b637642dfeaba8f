import { executePayment } from '../../activities/executePayment.ts';
import { customerFlags } from '../../base/flags.ts';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Context, Domain, Resolvers } from '../../frame/domain.ts';
import { latestCardOf, ownCard } from '../cards.ts';
import { namesOnCard } from '../nameOnCard.ts';
import { refusal } from '../refusal.ts';
import { notifyAddressWanted, offerUpgrade, remindToRenew } from './notifications.ts';
import {
  bringRenewalForward,
  closeRenewal,
  dueRenewals,
  openRenewalOf,
  renewalNotices,
  renewCard,
} from './renewals.ts';
import { optionsOf, replaceCard } from './replacements.ts';

const renewalOf = (context: Context, cardId: string) =>
  openRenewalOf(context.bank, ownCard(context.bank, currentCustomer(context).id, cardId).customerId);

const resolvers: Resolvers = {
  Query: {
    cardReplacementOffer(_, __, context) {
      const { bank } = context;
      const customer = currentCustomer(context);
      const card = latestCardOf(bank, customer.id);
      if (!card) return null;
      return {
        cardId: card.id,
        canRenew: openRenewalOf(bank, customer.id) !== undefined,
        options: optionsOf(bank, card),
        namePreference: customer.preferences.cardNamePreference ?? 'SURNAME_FIRST',
        ...namesOnCard(customer),
      };
    },
    cardReplacementOfRequest(_, { requestId }, context) {
      const { id } = currentCustomer(context);
      return context.bank.state.cardReplacements.find((made) => made.customerId === id && made.requestId === requestId);
    },
    cardRenewalAddressConfirmation: (_, { cardId }, context) => renewalOf(context, cardId),
    cardRenewalRecord(_, { cardId, cardRenewalId }, context) {
      const renewal = renewalOf(context, cardId);
      return renewal?.cardRenewalId === cardRenewalId ? renewal : null;
    },
  },
  Mutation: {
    replaceCard: (_, { input }, context) =>
      executePayment(context, {
        operation: 'replaceCard',
        requestId: context.requestId,
        amount: null,
        knownRefusal: () => refusal('FeeNotCovered'),
        execute: ({ bank, customer }) => replaceCard(bank, customer, input, context.requestId),
      }),
    confirmCardRenewalAddress(_, { cardId, cardRenewalId }, context) {
      const renewal = renewalOf(context, cardId);
      if (renewal?.cardRenewalId !== cardRenewalId) throw refusal('NoRenewalOpen');
      renewal.confirmed = true;
      return renewal;
    },
  },
};

export const cardReplacement: Domain = {
  name: 'cardReplacement',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    bank.state.cardReplacements = [];
    bank.state.interruptedReplacements = [];
    bank.state.cardRenewals = [];
    bringRenewalForward(bank, CAST.grace.id);
  },
  resolvers,
  dueWork: dueRenewals,
  closure: { close: closeRenewal },
  content: { notices: renewalNotices },
  scenarios: [
    {
      name: 'card-renewal',
      group: 'Cards',
      description: 'The card expires soon. The bank asks for the address, and offers to renew it now.',
      apply(bank, { id }) {
        bringRenewalForward(bank, id);
        if (customerFlags(bank, id).manual_card_renewal) remindToRenew(bank, id);
        notifyAddressWanted(bank, id);
      },
    },
    {
      name: 'card-renewed',
      group: 'Cards',
      description: 'A renewed card is in the post. It works online already.',
      apply: (bank, { id }) => renewCard(bank, id),
    },
    {
      name: 'card-upgrade',
      group: 'Cards',
      description: 'The bank offers a metal card.',
      apply(bank, { id }) {
        if (customerFlags(bank, id).kiv_plus_card_replacement) offerUpgrade(bank, id);
      },
    },
    {
      name: 'card-replacement-interrupted',
      group: 'Cards',
      description: 'The next replacement breaks off after the card is ordered.',
      apply: (bank, { id }) => void bank.state.interruptedReplacements.push(id),
    },
  ],
};
