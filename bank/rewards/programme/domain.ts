/*
 * Ties the choice between cashback and Zephyr miles into the bank: schema, texts, seed, resolvers
 * and a scenario. A purchase goes to earnOnPurchase, and the mutation goes to setPreference. The
 * query is more than a read, because its `chargingFee` stores the amount that the later mutation
 * charges.
 */
import { setting } from '../../content/texts.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { changeMemberships, membershipsOf } from '../memberships.ts';
import { earnOnPurchase, rewardRateOf } from './earning.ts';
import { freeSelectionUntil, SWITCHING_FEE, setPreference, showFee } from './preference.ts';
import { seedEarnings } from './seed.ts';
import { terms } from './terms.ts';
import { unlimitedCashbackInfo } from './unlimitedCashback.ts';

const PROGRAMMES = ['CASHBACK', 'ZEPHYR'] as const;

/** The offers behind the programmes. Both of a pair run, or neither. */
export const PROGRAMME_CAMPAIGNS = ['cvp-new-cashback', 'cvp-new-miles', 'cvp-salary-cashback', 'cvp-salary-miles'];

export const rewardProgramme: Domain = {
  name: 'rewardProgramme',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    // Starts empty. Until the app has asked for the fee, setPreference works it out at the moment
    // of the switch.
    bank.state.shownSwitchingFees = {};
    seedEarnings(bank);
  },
  texts: {
    'cards.cvp.campaign.ntb.cashBack.campaignId': setting('cvp-new-cashback'),
    'cards.cvp.campaign.ntb.zephyr.campaignId': setting('cvp-new-miles'),
    'cards.cvp.campaign.payroll.cashBack.campaignId': setting('cvp-salary-cashback'),
    'cards.cvp.campaign.payroll.zephyr.campaignId': setting('cvp-salary-miles'),
  },
  content: { documentSections: terms },
  onPurchase: earnOnPurchase,
  resolvers: {
    Query: {
      cvp3Status: () => ({ isActive: true }),
      cvpProgramData(_, __, context) {
        const { bank } = context;
        const customer = currentCustomer(context);
        return {
          customerCvpProgramType: membershipsOf(bank, customer.id).programme,
          freeProgramSelectionUntilDate: freeSelectionUntil(customer),
          originalFee: SWITCHING_FEE,
          // A function, so it runs when the query asks for this field. As a plain value it would
          // store a fee that the customer has not been shown.
          chargingFee: () => showFee(bank, customer),
          programs: () => PROGRAMMES.map((type) => ({ type, rewardRate: rewardRateOf(bank, customer.id, type) })),
        };
      },
      CVPEnabled: () => true,
      unlimitedCashbackInfo: (_, __, context) => unlimitedCashbackInfo(context.bank, currentCustomer(context).id),
    },
    Mutation: {
      setCvpPreference: (_, { cvpProgramPreference }, context) => setPreference(context, cvpProgramPreference),
    },
  },
  scenarios: [
    {
      name: 'no-programme',
      group: 'Rewards',
      description: 'No card reward programme is chosen, so the card earns nothing.',
      // With no programme, earnOnPurchase returns before it pays anything, and feeOf makes the
      // next choice free.
      apply: (bank, { id }) => changeMemberships(bank, id, { programme: undefined }),
    },
  ],
};
