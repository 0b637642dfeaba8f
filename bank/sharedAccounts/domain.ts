import { balanceOf } from '../activities/ledger.ts';
import { languageOf, type Wording } from '../content/DomainContent.ts';
import { findCustomerAt } from '../customer/contacts.ts';
import { currentCustomer, type PhoneNumber } from '../customer/customer.ts';
import { BankError, invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, Domain } from '../frame/domain.ts';
import { executeOnce, nothingLeftOf } from '../frame/executeOnce.ts';
import { HOUR, later } from '../frame/time.ts';
import { requireStepUp, tellOfDeed } from '../identity/stepUp.ts';
import { describeDependents } from '../offboarding/endings.ts';
import { handOverName, isTakenName } from '../payments/payees/knownNames.ts';
import { lockedPayeeFactors } from '../payments/payees/payees.ts';
import { dueRests, findJoined, holdsMoney, isLastMember } from './money.ts';
import { seed } from './seed.ts';
import {
  answerApproval,
  answerInvitation,
  dueAgreements,
  dueOnboardings,
  endingOfStake,
  knownNameOf,
  leaveSharedAccount,
  MAX_INVITEES,
  openSharedAccount,
} from './sharedAccounts.ts';
import { type SharedAccount, sharedAccountsOf, stakeOf } from './stakes.ts';

declare module '../frame/domain.ts' {
  interface BankState {
    /** When each customer looked numbers up, within the last hour. */
    phoneLookUps: Record<string, string[]>;
  }
}

const LOOK_UPS_PER_HOUR = 20;

/** Whatever gives names for numbers must not serve to read out the bank's customers. */
function countLookUp(bank: Bank, customerId: string) {
  const { phoneLookUps } = bank.state;
  const recent = (phoneLookUps[customerId] ?? []).filter((at) => at > later(bank.clock.now(), -HOUR));
  if (recent.length >= LOOK_UPS_PER_HOUR) throw new BankError('ERR_SHARED_ACC_004', 'Too many look-ups.');
  phoneLookUps[customerId] = [...recent, bank.clock.now().toISOString()];
}

function lookUp(context: Context, phoneNumbers: readonly PhoneNumber[]) {
  const { bank } = context;
  if (phoneNumbers.length > MAX_INVITEES) throw invalidInput('Too many numbers.');
  countLookUp(bank, currentCustomer(context).id);

  return phoneNumbers.flatMap((phoneNumber) => {
    const found = findCustomerAt(bank, { phoneNumber });
    return found ? [{ phoneNumber, customerId: found.id, lastName: found.lastName, firstName: found.firstName }] : [];
  });
}

const isReadByMember = (account: SharedAccount, context: Context) =>
  stakeOf(account, currentCustomer(context).id)?.status === 'JOINED';

const askToEmpty = ({ name }: SharedAccount) => ({
  title: { en: `Empty “${name}”`, zh: `清空「${name}」` },
  advice: {
    en: 'You’re the only member left. Move its money to your main account.',
    zh: '你是最後一位成員，請將款項轉至你的主要戶口。',
  },
});

const askToLeave = ({ name }: SharedAccount) => ({
  title: { en: `Leave “${name}”`, zh: `退出「${name}」` },
  advice: {
    en: 'Take out what is yours, then leave this shared account. What you don’t take stays with the other members.',
    zh: '請先取回屬於你的款項，然後退出此共享戶口。未取回的款項會留給其他成員。',
  },
});

/**
 * The customer moves money there by its name, and every member can take it out. So they confirm a name that they know
 * from elsewhere, and are told of any other.
 */
function confirmOrTell(context: Context, input: object, account: Parameters<typeof knownNameOf>[0], deed: Wording) {
  const { bank } = context;
  const customer = currentCustomer(context);
  const known = knownNameOf(account);
  if (!isTakenName(bank, customer.id, known)) {
    tellOfDeed(bank, customer, deed);
    return;
  }
  const allowedAuthFactors = lockedPayeeFactors(bank, customer.id);
  requireStepUp(context, { userAction: 'add_payee', input, summary: deed }, { allowedAuthFactors });
  handOverName(bank, customer.id, known);
}

export const sharedAccounts: Domain = {
  name: 'sharedAccounts',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  *dueWork(bank) {
    yield* dueOnboardings(bank);
    yield* dueAgreements(bank);
    yield* dueRests(bank);
  },
  listedNames: (bank, customerId) => sharedAccountsOf(bank, customerId, ['JOINED']).map(knownNameOf),
  closure: {
    requirements: (bank, customerId) =>
      sharedAccountsOf(bank, customerId, ['JOINED'])
        .filter((account) => holdsMoney(bank, account))
        .map((account) => ({
          key: `sharedAccount-${account.id}`,
          section: 'MONEY',
          ...(isLastMember(account, customerId) ? askToEmpty(account) : askToLeave(account)),
          destination: 'ACCOUNTS',
          isDone: false,
        })),
    close(bank, customerId) {
      for (const { id } of sharedAccountsOf(bank, customerId, ['JOINED', 'INVITED', 'ONBOARDED'])) {
        leaveSharedAccount(bank, customerId, id);
      }
    },
  },
  resolvers: {
    Query: {
      searchCustomerIdByPhoneNumbers: (_, { phoneNumbers }, context) => lookUp(context, phoneNumbers),
    },
    Mutation: {
      openSharedAccount(_, { input }, context) {
        const { bank } = context;
        const customer = currentCustomer(context);
        const customerId = customer.id;
        const intent = { customerId, operation: 'openSharedAccount', requestId: input.requestId };
        const { id } = executeOnce(bank, intent, () => {
          // The account shows who was invited, by name.
          countLookUp(bank, customerId);
          const { id } = openSharedAccount(bank, customerId, input, (account) => {
            const { name } = account;
            const deed = { en: `Open the shared account “${name}”`, zh: `開立共享戶口「${name}」` };
            confirmOrTell(context, input, account, deed);
          });
          return { id };
        });
        const account = bank.state.sharedAccounts.find((opened) => opened.id === id);
        // They may have left it since.
        if (!account || stakeOf(account, customerId)?.status !== 'JOINED') throw nothingLeftOf(input.requestId);
        return account;
      },
      answerSharedAccountInvitation(_, { input }, context) {
        const { sharedAccountId, accept } = input;
        return answerInvitation(context.bank, currentCustomer(context).id, sharedAccountId, accept, (account) => {
          const { name } = account;
          const deed = { en: `Join the shared account “${name}”`, zh: `加入共享戶口「${name}」` };
          confirmOrTell(context, input, account, deed);
        });
      },
      answerSharedAccountApproval: (_, { input }, context) =>
        answerApproval(context.bank, currentCustomer(context).id, input, (summary) =>
          requireStepUp(context, { userAction: 'add_payee', input, summary }),
        ),
      leaveSharedAccount(_, { sharedAccountId, wasLast }, context) {
        const { bank } = context;
        const customer = currentCustomer(context);
        const joined = findJoined(bank, customer.id, sharedAccountId);
        leaveSharedAccount(bank, customer.id, sharedAccountId, wasLast ?? false);
        // What they leave there is the others’, who hear of it, and nobody can let them in again.
        if (joined) tellOfDeed(bank, customer, { en: `Leave “${joined.name}”`, zh: `退出「${joined.name}」` });
        return true;
      },
    },
    Customer: {
      sharedAccounts: ({ id }, _, { bank }) => sharedAccountsOf(bank, id, ['JOINED', 'INVITED']),
    },
    SharedAccount: {
      accountNumber: (account, _, context) => (isReadByMember(account, context) ? account.accountNumber : null),
      balance: (account, _, context) =>
        isReadByMember(account, context) ? balanceOf(context.bank, account.id, 'HKD') : null,
      stakeholders: (account, _, context) =>
        account.stakeholders.filter(
          ({ customerId, status }) =>
            isReadByMember(account, context) ||
            status === 'JOINED' ||
            customerId === account.createdBy ||
            customerId === currentCustomer(context).id,
        ),
      dependents: (account, { locale }, context) =>
        describeDependents(context.bank, endingOfStake(account, currentCustomer(context).id), languageOf(locale)),
    },
    SharedAccountStakeholder: {
      lastName: ({ customerId = '' }, _, { bank }) => bank.state.customers[customerId]?.lastName,
      firstName: ({ customerId = '' }, _, { bank }) => bank.state.customers[customerId]?.firstName,
    },
  },
};
