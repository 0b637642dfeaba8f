/*
 * Lets customers register their phone number, email address or HKID number for FPS and shows what
 * they have registered. The rules are kept in `registrations.ts`; the resolvers find the current
 * customer, call those functions and answer with the state after the change. The seed goes through
 * the same `register` as a customer's request, so its rows must obey the same rules.
 */
import { CAST, type CastName } from '../../customer/cast.ts';
import { type Customer, currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { OWN_BANK_CODE } from '../payees/banks.ts';
import { maskedNameOf } from '../payees/maskedNames.ts';
import { notifyRegistered } from './notifications.ts';
import {
  deregister,
  endRegistrationsOf,
  findRegistration,
  PROXY_TYPES,
  type ProxyType,
  payableProxiesOf,
  register,
  registrationsOf,
} from './registrations.ts';

/**
 * `register` takes the default away from a customer's other banks when a new default comes in.
 * Daniel's phone number is thus known here but paid at 803.
 */
const SEEDS: readonly [name: CastName, type: ProxyType, bankCode: string, isDefault: boolean][] = [
  ['ada', 'PHONE', '801', true],
  ['ada', 'PHONE', '804', false],
  ['ada', 'EMAIL', '802', false],
  ['carmen', 'PHONE', OWN_BANK_CODE, true],
  ['carmen', 'HKID', OWN_BANK_CODE, true],
  ['daniel', 'PHONE', OWN_BANK_CODE, false],
  ['daniel', 'PHONE', '803', true],
];

/**
 * Looks at registrations with this bank alone, since `findRegistration` is called without a bank
 * code. Proxies that the customer lacks or has not registered here drop out as empty lists.
 */
function proxiesOf(bank: Bank, customer: Customer) {
  const proxies = {
    PHONE: customer.phoneNumber && { __typename: 'PhoneNumberProxy' as const, value: customer.phoneNumber },
    EMAIL: { __typename: 'EmailProxy' as const, value: customer.email },
    HKID: { __typename: 'HkIdProxy' as const, value: customer.idCardNumber },
  };
  return PROXY_TYPES.flatMap((type) => {
    const registration = findRegistration(bank, customer, type);
    const proxy = proxies[type];
    return registration && proxy ? [{ ...proxy, isDefault: registration.isDefault }] : [];
  });
}

export const fps: Domain = {
  name: 'fps',
  closure: {
    close: endRegistrationsOf,
  },
  schema: new URL('./schema.graphql', import.meta.url),
  texts: { 'payment.registration.callout.showRate': { en: '1', zh: '1' } },
  // The lists must exist before the loop, because `register` searches and extends them. The
  // customers must be there too, as a name without one is skipped.
  seed(bank) {
    bank.state.fpsRegistrations = [];
    bank.state.fpsJoiners = [];
    for (const [name, type, bankCode, isDefault] of SEEDS) {
      const customer = bank.state.customers[CAST[name].id];
      if (customer) register(bank, customer, type, isDefault, bankCode);
    }
  },
  resolvers: {
    Query: {
      // Covers the customer's registrations at all banks, unlike `proxiesOf`.
      fpsProxyBanks(_, { proxyType }, context) {
        const customer = currentCustomer(context);
        const maskedName = maskedNameOf(customer);
        return registrationsOf(context.bank, customer, proxyType).map((entry) => ({ ...entry, maskedName }));
      },
    },
    Mutation: {
      // `register` throws on a refusal, so the notification goes out only for a registration that
      // was made.
      registerFpsProxy(_, { input }, context) {
        const customer = currentCustomer(context);
        register(context.bank, customer, input.proxyType, input.isDefault);
        notifyRegistered(context.bank, customer.id, input.proxyType);
        return proxiesOf(context.bank, customer);
      },
      // Ends the registration at this bank; those at other banks stay, and none of them becomes
      // the default in its place.
      deregisterFpsProxy(_, { input }, context) {
        const customer = currentCustomer(context);
        deregister(context.bank, customer, input.proxyType);
        return proxiesOf(context.bank, customer);
      },
    },
    Customer: {
      isOwnFPSRegisteredV2: (customer, _, { bank }) => proxiesOf(bank, customer).length > 0,
      fpsProxiesV2: (customer, _, { bank }) => proxiesOf(bank, customer),
      payableProxies: payableProxiesOf,
    },
  },
};
