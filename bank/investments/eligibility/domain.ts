/*
 * Tells customers where they stand with investment products, lets them enable some of these, and
 * takes changes to their profile answers. eligibilityOf supplies the state both before and after
 * enabling, so the mutation reports the outcome and not merely the request. The scenarios change
 * stored answers directly, then publish the account event.
 */
import { CAST } from '../../customer/cast.ts';
import { type Customer, currentCustomer } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain, Scenario } from '../../frame/domain.ts';
import type { InvestmentProductType } from '../../frame/schema.generated.ts';
import { daysAgo } from '../../frame/seeding.ts';
import { type EnablableProduct, enable } from '../permissions/enabledProducts.ts';
import { suitabilityOf } from '../permissions/suitability.ts';
import { listAnswers, saveAnswers } from '../profile/answers.ts';
import { eligibilityOf } from './eligibility.ts';
import { enablementDocuments } from './enablementDocuments.ts';
import { mayChange, noteChange, updateAnswers } from './profileUpdate.ts';

/**
 * Product types on the left, what gets recorded as enabled on the right. CRYPTO and CRYPTO_ETF
 * lead to the same entry. A type that is missing here, such as SINGLE_FUNDS, adds nothing when it
 * is requested.
 */
const ENABLABLE: Partial<Record<InvestmentProductType, EnablableProduct>> = {
  CRYPTO: 'CRYPTO_ETF',
  CRYPTO_ETF: 'CRYPTO_ETF',
  DERIVATIVES: 'DERIVATIVES',
  DIGITAL_ASSET: 'DIGITAL_ASSET',
};

/** Crypto and derivatives ETFs can lose everything, so they are for those who can spare the money. */
const mayEnable = (bank: Bank, customer: Customer, product: InvestmentProductType) =>
  eligibilityOf(bank, customer, product) === 'UPGRADE_NEEDED' &&
  (product === 'DIGITAL_ASSET' || suitabilityOf(bank, customer.id)?.hasSufficientLiquidity);

/**
 * Wraps a change to the bank as a scenario of this group.
 */
const scenario = (name: string, description: string, change: (bank: Bank, id: string) => void): Scenario => ({
  name,
  group: 'Investments',
  description,
  // The event goes out after the change, so whoever reads the account in response finds the new
  // answers.
  apply(bank, { id }) {
    change(bank, id);
    bank.publish(id, 'InvestmentAccountUpdatedEvent', {});
  },
});

export const investmentEligibility: Domain = {
  name: 'investmentEligibility',
  schema: new URL('./schema.graphql', import.meta.url),
  content: { documentSections: enablementDocuments },
  seed(bank) {
    // Has to come before noteChange, which writes into this record.
    bank.state.investmentAnswersChangedAt = {};
    // Four days ago lies within the 30 days for which this answer stands, so ada cannot change it
    // for another 26 days.
    daysAgo(bank, 4, () => noteChange(bank, CAST.ada.id, 'INVESTMENT_EXPERIENCE_IN_SECURITIES_TRADING'));
  },
  scenarios: [
    scenario('fund-upgrade-needed', 'Has not been asked about their experience with funds.', (bank, id) => {
      // Taking the answer out is not the same as answering NONE, which the next scenario does:
      // here the question has no answer at all.
      const others = listAnswers(bank, id).filter(({ question }) => question !== 'MF_KNOWLEDGE_AND_EXPERIENCE');
      bank.state.investmentAnswers[id] = others;
    }),
    scenario('fund-ineligible', 'Has neither knowledge of funds nor experience with them.', (bank, id) =>
      saveAnswers(bank, id, [{ question: 'MF_KNOWLEDGE_AND_EXPERIENCE', answer: 'NONE', version: 1 }]),
    ),
  ],
  resolvers: {
    Query: {
      investmentAccountProfileQuestionUpdatePermissions: (_, { input }, context) =>
        input.questions.map((question) => ({
          question,
          isEligible: mayChange(context.bank, currentCustomer(context).id, question),
        })),
      investmentAccountProductEligilibityList(_, { input }, context) {
        const customer = currentCustomer(context);
        const { useV2Endpoint, useCryptoEtfProductType, investmentProductTypesQueryParam } = input;
        // The two names for crypto ETFs exclude each other: with useCryptoEtfProductType set,
        // CRYPTO is dropped and CRYPTO_ETF stays, and without it the reverse. Dropped products are
        // missing from the answer and cause no error.
        const unknown = ['UNKNOWN', useCryptoEtfProductType ? 'CRYPTO' : 'CRYPTO_ETF'];
        if (!useV2Endpoint) unknown.push('SINGLE_FUNDS');
        return investmentProductTypesQueryParam
          .filter((product) => !unknown.includes(product))
          .map((product) => ({ product, state: eligibilityOf(context.bank, customer, product) }));
      },
    },
    Mutation: {
      updateInvestmentAccountProfileQuestionAnswers: (_, { input }, context) =>
        updateAnswers(context.bank, currentCustomer(context), input.questions),
      enableInvestmentProducts(_, { input: { products, acknowledgedSections } }, context) {
        const customer = currentCustomer(context);
        // Thrown before anything is enabled, so a request without acknowledgements changes
        // nothing.
        if (!acknowledgedSections.length) throw invalidInput('Nothing has been acknowledged.');

        // A product that may not be enabled is passed over and does not fail the others. As
        // mayEnable asks for UPGRADE_NEEDED, repeating a request for a product that has become
        // eligible enables nothing and publishes no event.
        const enabled = products
          .filter((product) => mayEnable(context.bank, customer, product))
          .flatMap((product) => ENABLABLE[product] ?? []);
        enable(context.bank, customer.id, enabled);
        if (enabled.length) context.bank.publish(customer.id, 'InvestmentAccountUpdatedEvent', {});
        // Worked out again after enabling, for all requested products including those passed over,
        // which is how the caller learns what took effect.
        return products.map((product) => ({ product, state: eligibilityOf(context.bank, customer, product) }));
      },
    },
  },
};
