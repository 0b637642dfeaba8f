import type { Decimal } from 'decimal.js';
import { customerFlags } from '../../base/flags.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Scenario } from '../../frame/domain.ts';
import { charged } from '../../frame/rounding.ts';
import type { PaymentRailStatusColorCodeEnum as RailColour } from '../../frame/schema.generated.ts';
import { refusal } from '../refusal.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    fpsRailColour: RailColour;
  }
}

export type Route = 'internal' | 'fpsAccount' | 'fpsProxy' | 'rtgs' | 'unionPay';

const OPEN_FPS_ROUTES: Record<RailColour, readonly Route[]> = {
  GREEN: ['internal', 'fpsAccount', 'fpsProxy'],
  AMBER: ['internal', 'fpsAccount', 'fpsProxy'],
  ORANGE: ['internal', 'fpsAccount'],
  RED: ['internal'],
  BLACK: [],
};

export const isFpsOpenTo = (bank: Bank, route: Route) => OPEN_FPS_ROUTES[bank.state.fpsRailColour].includes(route);

export function checkRail(bank: Bank, customerId: string, route: Route): void {
  if (route === 'unionPay') return;
  const isOpen = route === 'rtgs' ? !customerFlags(bank, customerId).rtgs_maintenance : isFpsOpenTo(bank, route);
  if (!isOpen) throw refusal('RailUnavailable');
}

/** For US dollars, and in them. */
export const RTGS_FEE = { rate: '0.001', least: 5, most: 25 };

export const rtgsFeeOf = (amount: Decimal): Decimal =>
  charged(amount.times(RTGS_FEE.rate)).clamp(RTGS_FEE.least, RTGS_FEE.most);

const railScenario = (colour: RailColour, description: string): Scenario => ({
  name: `rail-${colour.toLowerCase()}`,
  group: 'Whole bank',
  description,
  apply(bank) {
    bank.state.fpsRailColour = colour;
  },
});

export const railScenarios = [
  railScenario('GREEN', 'FPS works.'),
  railScenario('AMBER', 'FPS is slow.'),
  railScenario('ORANGE', 'FPS reaches other banks by account number only.'),
  railScenario('RED', 'FPS reaches no other bank.'),
  railScenario('BLACK', 'No local transfer works.'),
];
