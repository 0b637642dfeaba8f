import type { Stop } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const scenario =
  (name: string): Stop['prepare'] =>
  ({ practice, customer }) =>
    practice.scenario(customer, name);
const estimatedDeliveryTime = { from: '2027-01-04T10:00:00Z', to: '2027-01-06T09:00:00Z' };

export const tour: Tour = [
  { route: 'CardHub', isFlagged: true },
  { route: 'CardSettings', isFlagged: true },
  { route: 'CardUnlock', params: { cardId: 'card-ada' } },
  { route: 'ChangeCardPin', params: { cardId: 'card-ada' } },
  { route: 'AuthFallbackIntro' },
  { route: 'AuthFallbackHowItWorks' },
  { route: 'AuthFallbackSetting' },
  { route: 'AuthFallbackDocument', params: { hasProgressButton: true } },
  { route: 'SwitchSpendingAccountScreen', name: 'to credit', params: { currentLinkedAccountType: 'MAIN' } },
  {
    route: 'SwitchSpendingAccountScreen',
    name: 'to the main account',
    params: { currentLinkedAccountType: 'CREDIT' },
    steps: [{ press: 'common.cta.next' }],
  },
  { route: 'CardSettings', name: 'locked metal card', customer: 'carmen', prepare: scenario('card-blocked') },
  { route: 'CardHub', name: 'not activated', customer: 'ben' },
  {
    route: 'CardDeliveryStatus',
    customer: 'ben',
    params: { cardId: 'card-ben', deliveryStatus: 'MAILED', estimatedDeliveryTime },
  },
  { route: 'CardActivation', customer: 'ben', params: { cardId: 'card-ben', sourceScreen: 'Dashboard' } },
  { route: 'CardActivationSuccess', customer: 'ben', params: { sourceScreen: 'Dashboard' } },
  { route: 'AutoCardActivation', customer: 'ben', params: { cardId: 'card-ben' } },
  { route: 'GooglePay', isAlone: true, customer: 'emily', params: { cardId: 'card-emily' } },
];
