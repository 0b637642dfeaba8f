import { customerFlags, setCustomerFlag } from '../../base/flags.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { DAY, later } from '../../frame/time.ts';
import { borrowerOf } from './borrowers.ts';
import { cashLoanKinds, dueLapsedTopUps } from './cashLoans.ts';
import { content } from './content.ts';
import { dueOffers, makeOffer, type OfferTerms, offersOn } from './offers.ts';
import { resolvers } from './resolvers.ts';

function seed(bank: Bank) {
  const declared = () => ({ debts: { secured: '0', unsecured: '0', validFrom: later(bank.clock.now(), -5 * DAY) } });
  bank.state.loanOffers = [];
  bank.state.borrowers = {
    [CAST.ada.id]: { ...declared(), boost: 'NOT_ACTIVATED_YET' },
    [CAST.carmen.id]: declared(),
    [CAST.daniel.id]: { ...declared(), boost: 'ACTIVATED' },
    [CAST.emily.id]: { boost: 'NOT_ACTIVATED_YET', isEmploymentOutdated: true, hasRebate: true },
    [CAST.frankie.id]: declared(),
    [CAST.grace.id]: declared(),
  };
}

/**
 * For those alone whom the app shows offers. The hub's older query asks for counter-offers only, so a campaign's
 * customers get the newer one.
 */
function makeSalesOffer(bank: Bank, terms: Omit<OfferTerms, 'origin'>) {
  if (!customerFlags(bank, terms.customerId).loan_offer_v2) return;
  setCustomerFlag(bank, terms.customerId, 'loan_offer_api_v2', true);
  makeOffer(bank, { ...terms, origin: 'SALES' });
}

export const loansOnCard: Domain = {
  name: 'loansOnCard',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers,
  content,
  loanKinds: cashLoanKinds,
  dependents: offersOn,
  dueWork: (bank) => [...dueOffers(bank), ...dueLapsedTopUps(bank)],
  texts: {
    'loanOnCard.promotion.cashRebate.bannerTitle': {
      en: 'This loan earns you a {amount} HKD cash reward',
      zh: '這筆貸款可獲 {amount} HKD 現金獎賞',
    },
    'loanOnCard.promotion.cashRebate.bannerText': {
      en: 'We pay {amount} HKD into your main account with the loan.',
      zh: '{amount} HKD 會連同貸款存入你的主要戶口。',
    },
  },
  scenarios: [
    {
      name: 'loan-offered',
      group: 'Loans',
      description: 'Offers a cash loan with a cash reward, by push and, from the next login, in the hub.',
      apply(bank, { id: customerId }) {
        borrowerOf(bank, customerId).hasRebate = true;
        makeSalesOffer(bank, { customerId, productType: 'CASH', principal: '20000', tenor: 24 });
      },
    },
    {
      name: 'topup-offered',
      group: 'Loans',
      description: 'Offers a top-up, by push. Only a customer with an older cash loan can take it.',
      apply: (bank, { id: customerId }) =>
        makeSalesOffer(bank, { customerId, productType: 'TOP_UP', principal: '90000', tenor: 36 }),
    },
    {
      name: 'loan-declined',
      group: 'Loans',
      description: 'The customer is not eligible for a loan.',
      apply(bank, { id }) {
        borrowerOf(bank, id).isDeclined = true;
      },
    },
  ],
};
