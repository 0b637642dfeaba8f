import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain, Scenario } from '../../frame/domain.ts';
import { executeOnce, nothingLeftOf } from '../../frame/executeOnce.ts';
import { DAY, later } from '../../frame/time.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { lockedLimitFactors } from '../../payments/limits/restrictions.ts';
import { checkIsKnown } from '../../payments/payees/payees.ts';
import { makeSupplementaryCard } from '../cards.ts';
import {
  cardholdersOf,
  cardholdersOn,
  checkCardholder,
  inviteCardholder,
  removeCardholder,
  spendAsCardholder,
} from './cardholders.ts';
import { answerInvitation, dueCardholders, notifyRemoved, sendInvitation } from './invitations.ts';

const answering = (name: string, description: string, isAccepted: boolean): Scenario => ({
  name,
  group: 'Cards',
  description,
  apply(bank, { id }) {
    const invitations = bank.state.cardholders.filter(({ customerId, isPending }) => isPending && customerId === id);
    for (const holder of invitations) answerInvitation(bank, holder, isAccepted);
  },
});

export const supplementaryCards: Domain = {
  name: 'supplementaryCards',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    const { state } = bank;
    const ownerId = CAST.ada.id;
    const [ada, carmen] = [state.customers[ownerId], state.customers[CAST.carmen.id]];
    state.cardholders = [
      {
        id: 'holder-carmen',
        ownerId,
        customerId: CAST.carmen.id,
        name: 'Carmen Lee',
        spendingLimit: '10000',
        invitedAt: later(bank.clock.now(), -200 * DAY),
        isPending: false,
        card: ada && carmen && makeSupplementaryCard(bank, ada, carmen),
      },
      {
        id: 'holder-emily',
        ownerId,
        customerId: CAST.emily.id,
        name: 'Emily Lam',
        spendingLimit: '3000',
        invitedAt: later(bank.clock.now(), -2 * DAY),
        isPending: true,
      },
    ];
  },
  dueWork: dueCardholders,
  dependents: cardholdersOn,
  resolvers: {
    Query: {
      supplementaryCardholders: (_, __, context) => cardholdersOf(context.bank, currentCustomer(context).id),
      cardholderEligibility(_, { phoneNumber }, context) {
        const ownerId = currentCustomer(context).id;
        const check = checkCardholder(context.bank, ownerId, phoneNumber);
        // At the choice of a contact, and not after the terms.
        if (check.eligibility === 'ELIGIBLE') checkIsKnown(context.bank, ownerId, { phoneNumber });
        return check;
      },
    },
    Mutation: {
      inviteCardholder(_, { input }, context) {
        const { bank, requestId } = context;
        const customerId = currentCustomer(context).id;
        const invited = executeOnce(bank, { customerId, operation: 'inviteCardholder', requestId }, () => {
          const allowedAuthFactors = lockedLimitFactors(bank, customerId);
          const holder = inviteCardholder(bank, customerId, input, (summary) =>
            requireStepUp(context, { userAction: 'add_cardholder', input, summary }, { allowedAuthFactors }),
          );
          sendInvitation(bank, holder);
          return holder;
        });
        // The invitation may have been declined or taken back since.
        if (!cardholdersOf(bank, customerId).some(({ id }) => id === invited.id)) throw nothingLeftOf(requestId);
        return invited;
      },
      removeCardholder(_, { id }, context) {
        const holder = removeCardholder(context.bank, currentCustomer(context).id, id);
        if (holder) notifyRemoved(context.bank, holder);
        return true;
      },
    },
  },
  scenarios: [
    answering('cardholder-accepts', 'The customer accepts the supplementary cards that others have offered.', true),
    answering('cardholder-declines', 'The customer declines them.', false),
    {
      name: 'cardholder-spends',
      group: 'Cards',
      description: 'The customer pays HKD 500 with each supplementary card that they have.',
      apply(bank, { id }) {
        for (const holder of bank.state.cardholders.filter(({ customerId }) => customerId === id)) {
          spendAsCardholder(bank, holder, { merchant: 'Northwind Market', amount: '500' });
        }
      },
    },
  ],
};
