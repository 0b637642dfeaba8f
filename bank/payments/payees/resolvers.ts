import { currentCustomer } from '../../customer/customer.ts';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { payeeKeyOf } from '../transfers/proxyLookups.ts';
import { BANKS, CROSS_BORDER_BANKS, takesDirectDebits } from './banks.ts';
import { lookUp, personAt } from './directory.ts';
import type { Identifier } from './identifiers.ts';
import { rememberName } from './knownNames.ts';
import { type FrequentPayee, frequentPayeesOf, isPayeeLockOn, ownPayee, type Payee, payeesOf } from './payees.ts';
import { createPayee, deletePayee, updatePayee } from './savePayee.ts';
import { nameOfPaid, whoIsPaidAt } from './whoIsPaid.ts';

const MAX_FREQUENT_PAYEES = 10;
const MAX_SEARCHED_IDENTIFIERS = 100;

/** Nobody while the address is somebody else's than the customer knows. */
function personMeantAt(bank: Bank, payerId: string, address: Identifier): string | undefined {
  const { recipient, former } = whoIsPaidAt(bank, payerId, address);
  return former ? undefined : personAt(recipient);
}

const describePayee = (bank: Bank, payee: Payee) => ({
  ...payee,
  ...payee.identifier,
  customerId: personMeantAt(bank, payee.ownerId, payee.identifier),
  isRegisteredPayee: payee.isRegistered,
});

function describeFrequent(bank: Bank, { id, ownerId, who, createdTimestamp }: FrequentPayee) {
  const entry = { frequentPayeeId: id, createdTimestamp };
  if ('payeeId' in who) return { ...describePayee(bank, ownPayee(bank, ownerId, who.payeeId)), ...who, ...entry };
  const { identifier, currency } = who;
  const name = nameOfPaid(bank, ownerId, identifier, currency);
  return {
    ...entry,
    ...identifier,
    // Whatever the payer wrote, an account of this bank goes by its own holder.
    account: identifier.account && { ...identifier.account, accountHolderName: name },
    currency,
    name,
    customerId: personMeantAt(bank, ownerId, identifier),
    payeeType: 'DOMESTIC_PAYMENT' as const,
    isRegisteredPayee: false,
  };
}

export const resolvers: Resolvers = {
  Query: {
    payees: (_, __, context) =>
      payeesOf(context.bank, currentCustomer(context).id).map((payee) => describePayee(context.bank, payee)),
    payee: (_, { id }, context) => describePayee(context.bank, ownPayee(context.bank, currentCustomer(context).id, id)),
    frequentUsers: (_, { input }, context) =>
      frequentPayeesOf(context.bank, currentCustomer(context).id)
        // Nobody can be reached there any more. A saved payee can be given another address.
        .filter(({ who }) => 'payeeId' in who || lookUp(context.bank, who.identifier))
        .map((entry) => describeFrequent(context.bank, entry))
        .filter(({ customerId }) => customerId || !input.onlyKiv)
        .filter(
          ({ email, fpsId, account, phoneNumber }) =>
            (email && input.withEmail) ||
            (fpsId && input.withFpsId) ||
            (account && input.withAccount) ||
            (phoneNumber && input.withPhone),
        )
        .slice(0, MAX_FREQUENT_PAYEES),
    searchCustomersByIdentifier(_, { input }, context) {
      const { bank } = context;
      const customerId = currentCustomer(context).id;
      if (input.length > MAX_SEARCHED_IDENTIFIERS) throw invalidInput('Too many identifiers at once.');
      return input.flatMap((identifier) => {
        const { bankAccount: account, phoneNumber } = identifier;
        const { recipient: found, former } = whoIsPaidAt(bank, customerId, { account, phoneNumber });
        if (!found?.customerId) return [];
        return [
          {
            identifier,
            maskedName: found.maskedName,
            hasNewHolder: former !== undefined,
            payeeKey: payeeKeyOf(bank, customerId, found),
          },
        ];
      });
    },
    getCreatePayeeLock: (_, __, context) => ({
      isThirdPartyPayeeRegistrationEnabled: !isPayeeLockOn(context.bank, currentCustomer(context).id),
    }),
    getBanks: (_, { filter }) =>
      BANKS.filter((entry) => (filter ? takesDirectDebits(entry) : entry.fpsCurrencies.length > 0)).map((entry) => ({
        ...entry,
        supportedCurrencies: entry.fpsCurrencies,
      })),
    getRtgsBanks: () =>
      BANKS.filter(({ rtgsCurrencies }) => rtgsCurrencies.length > 0).map(({ bankCode, bic, rtgsCurrencies }) => ({
        bankCode,
        bankBic: { institutionCode: bic.slice(0, 4), countryCode: bic.slice(4, 6), locationCode: bic.slice(6) },
        supportedCurrencies: rtgsCurrencies,
      })),
    getCrossBorderBanks: () => CROSS_BORDER_BANKS,
  },
  Mutation: {
    createPayee: (_, { input }, context) => describePayee(context.bank, createPayee(context, input)),
    updatePayee: (_, { input }, context) => describePayee(context.bank, updatePayee(context, input)),
    deletePayee(_, { payeeId }, context) {
      deletePayee(context, payeeId);
      return payeeId;
    },
    deleteFrequentPayee(_, { frequentPayeeId }, context) {
      const { bank } = context;
      const entry = frequentPayeesOf(bank, currentCustomer(context).id).find(({ id }) => id === frequentPayeeId);
      if (!entry) throw forbidden('frequent payee');
      const { ownerId, who } = entry;
      if ('identifier' in who) {
        const name = nameOfPaid(bank, ownerId, who.identifier, who.currency);
        rememberName(bank, { ownerId, name, identifier: who.identifier });
      }
      bank.state.frequentPayees = bank.state.frequentPayees.filter((other) => other !== entry);
      return frequentPayeeId;
    },
  },
};
