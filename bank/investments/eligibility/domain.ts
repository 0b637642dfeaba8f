import { currentCustomer } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Domain } from '../../frame/domain.ts';
import type { InvestmentProductType } from '../../frame/schema.generated.ts';
import { type EnablableProduct, enable } from '../permissions/enabledProducts.ts';
import { eligibilityOf } from './eligibility.ts';

const ENABLABLE: Partial<Record<InvestmentProductType, EnablableProduct>> = {
  CRYPTO: 'CRYPTO_ETF',
  CRYPTO_ETF: 'CRYPTO_ETF',
  DERIVATIVES: 'DERIVATIVES',
  DIGITAL_ASSET: 'DIGITAL_ASSET',
};

export const investmentEligibility: Domain = {
  name: 'investmentEligibility',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers: {
    Query: {
      investmentAccountProductEligilibityList(_, { input }, context) {
        const customer = currentCustomer(context);
        const { useV2Endpoint, useCryptoEtfProductType, investmentProductTypesQueryParam } = input;
        const unknown = ['UNKNOWN', useCryptoEtfProductType ? 'CRYPTO' : 'CRYPTO_ETF'];
        if (!useV2Endpoint) unknown.push('SINGLE_FUNDS');
        return investmentProductTypesQueryParam
          .filter((product) => !unknown.includes(product))
          .map((product) => ({ product, state: eligibilityOf(context.bank, customer, product) }));
      },
    },
    Mutation: {
      enableInvestmentProducts(_, { input: { products, acknowledgedSections } }, context) {
        const customer = currentCustomer(context);
        if (!acknowledgedSections.length) throw invalidInput('Nothing has been acknowledged.');

        const enabled = products
          .filter((product) => eligibilityOf(context.bank, customer, product) === 'UPGRADE_NEEDED')
          .flatMap((product) => ENABLABLE[product] ?? []);
        enable(context.bank, customer.id, enabled);
        if (enabled.length) context.bank.publish(customer.id, 'InvestmentAccountUpdatedEvent', {});
        return products.map((product) => ({ product, state: eligibilityOf(context.bank, customer, product) }));
      },
    },
  },
};
