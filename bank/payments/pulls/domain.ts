import { randomUUID } from 'node:crypto';
import { executePayment } from '../../activities/executePayment.ts';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import { addDays } from '../../frame/time.ts';
import { tellOfDeed } from '../../identity/stepUp.ts';
import { notify } from '../../notifications/notify.ts';
import { settleDependents } from '../../offboarding/endings.ts';
import { refusal } from '../refusal.ts';
import { payingAccountOf } from '../rules/payingAccountOf.ts';
import { nextDayOf } from '../transfers/instructions.ts';
import { eddasOf, findEdda, linkBank } from './linkedBanks.ts';
import { duePulls, findPull, liveRules, orderPull, pullsOn } from './pulls.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    FUNDS_PULL_EDDA: { toAccountId: string };
  }
}

function seed(bank: Bank) {
  bank.state.eddas = [];
  const customerId = CAST.ada.id;
  const account = (bankCode: string, accountNumber: string) => ({ account: { bankCode, accountNumber } });
  const { id: eddaId, toAccountId } = linkBank(bank, customerId, account('801', '412338906'));
  linkBank(bank, customerId, account('804', '730215584'), 'SUSPENDED');
  linkBank(bank, customerId, account('805', '158907342'), 'CREATED');
  const schedule = { startDate: addDays(bank.clock.today(), 200), frequency: 'MONTHLY' } as const;
  const pull = { customerId, eddaId, toAccountId, amount: '8000', currency: 'HKD' } as const;
  bank.state.pullRules = [{ ...pull, id: randomUUID(), requestId: randomUUID(), schedule, runs: 0 }];
}

const ownEddas = (context: Context) => eddasOf(context.bank, currentCustomer(context).id);

const ownRules = (context: Context) =>
  liveRules(context.bank).filter(({ rule }) => rule.customerId === currentCustomer(context).id);

export const fundsPulls: Domain = {
  name: 'fundsPulls',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  closure: {
    close({ state }, customerId) {
      state.eddas = state.eddas.filter((edda) => edda.customerId !== customerId);
    },
  },
  dependents: pullsOn,
  dueWork: duePulls,
  resolvers: {
    AccountRuleList: {
      eddas: ({ accountId }, _, { bank }) => bank.state.eddas.filter(({ toAccountId }) => toAccountId === accountId),
    },
    Query: {
      fundsPullSavedBankListV2: (_, __, context) => ownEddas(context),
      fundsPullSavedBankListV3: (_, __, context) => ownEddas(context),
      fundsPullOfRequest: (_, { requestId }, context) => findPull(context.bank, currentCustomer(context).id, requestId),
      fundsPullRules: (_, __, context) =>
        ownRules(context).map(({ rule, edda, nextDay }) => ({
          ...rule,
          ...rule.schedule,
          status: edda.status,
          fromBank: { name: edda.bankName, nameTC: edda.bankNameTC, accountNumber: edda.accountNumber },
          toAccount: payingAccountOf(context.bank, { customerId: rule.customerId, fromAccountId: rule.toAccountId }),
          nextTransactionDate: nextDay,
        })),
    },
    Mutation: {
      linkBank(_, { identifier }, context) {
        const { bank } = context;
        const customer = currentCustomer(context);
        const { id } = customer;
        const known = findEdda(bank, id, identifier);
        if (known) return known;
        const edda = linkBank(bank, id, identifier);
        const { accountNumber, bankName, bankNameTC } = edda;
        const last4 = accountNumber.slice(-4);
        // What comes from there shows under the customer’s name, and they may send money back.
        tellOfDeed(bank, customer, {
          en: `Link account ${accountNumber} at ${bankName}`,
          zh: `連結${bankNameTC}戶口 ${accountNumber}`,
        });
        notify(bank, id, 'FUNDS_PULL_EDDA', {
          title: { en: 'Bank account linked', zh: '已連結銀行戶口' },
          body: {
            en: `You can now add money from your ${bankName} account ending in ${last4}.`,
            zh: `你現在可從${bankNameTC}尾號 ${last4} 的戶口存入款項。`,
          },
          data: { toAccountId: edda.toAccountId },
        });
        return edda;
      },
      unlinkBank(_, { id }, context) {
        const { bank } = context;
        const edda = ownEddas(context).find((each) => each.id === id);
        if (!edda) throw forbidden('linked account');
        const { customerId, accountNumber, bankName, bankNameTC } = edda;
        const last4 = accountNumber.slice(-4);
        const reason = {
          en: `Your ${bankName} account ending in ${last4} isn’t linked any more.`,
          zh: `你${bankNameTC}尾號 ${last4} 的戶口已解除連結。`,
        };
        settleDependents(bank, { kind: 'linkedBank', id, customerId, reason });
        bank.state.eddas = bank.state.eddas.filter((other) => other !== edda);
        return true;
      },
      async pullFunds(_, { input }, context) {
        const { requestId, amount } = input;
        await executePayment(context, {
          operation: 'pullFunds',
          requestId,
          amount,
          knownRefusal: () => refusal('PullRejected'),
          execute(execution) {
            orderPull(execution, input);
            return { requestId };
          },
        });
        const result = findPull(context.bank, currentCustomer(context).id, requestId);
        if (!result) throw forbidden('pull');
        return result;
      },
      removeFundsPull(_, { id }, context) {
        const { id: customerId } = currentCustomer(context);
        const rule = context.bank.state.pullRules.find((entry) => entry.id === id && entry.customerId === customerId);
        // Removing twice does no harm. One that has brought in its last money was carried out, and not removed.
        if (!rule || !(rule.isRemoved || nextDayOf(rule))) throw forbidden('rule');
        rule.isRemoved = true;
        return true;
      },
    },
  },
};
