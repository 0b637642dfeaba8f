/*
 * Lists stops for recurring investment plans: the overview, creating one, and single plans opened
 * by an id built from a product code, so 'FRNU.P' gives 'plan-ada-FRNU.P'.
 */
import type { Tour } from '../Tour.ts';

/** Ada's, as they are seeded. */
const planFor = (productCode: string) => ({ id: `plan-ada-${productCode}` });

/**
 * The 'to be ended' stop halts at the cancel dialog's note and leaves the plan running.
 */
export const tour: Tour = [
  { route: 'InvestmentRulesV2', isFlagged: true },
  {
    route: 'InvestmentRulesV2',
    name: 'a new one',
    steps: [{ press: 'investments.recurringRule.createNewPlan.button' }],
  },
  { route: 'InvestmentRulesV2', name: 'none yet', customer: 'frankie', isFlagged: true },
  { route: 'InvestmentRule', params: planFor('FRNU.P') },
  { route: 'InvestmentRule', name: 'a basket', params: planFor('BSK-ada-clean-energy') },
  {
    route: 'InvestmentRule',
    name: 'to be ended',
    params: planFor('BTCUSD.DA'),
    steps: [
      { press: 'investments.recurringRule.detail.cancel' },
      { see: 'investments.recurringRule.cancelModal.note' },
    ],
  },
];
