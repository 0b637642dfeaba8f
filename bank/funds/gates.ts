import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type {
  MutualFundByIsinBlockageType,
  MutualFundOrderBlockageReasonCode,
  MutualFundOrderSide,
} from '../frame/schema.generated.ts';
import { checkMayTrade } from '../investments/permissions/permissions.ts';
import { suitabilityOf } from '../investments/permissions/suitability.ts';
import { answersOf } from '../investments/profile/answers.ts';
import type { Fund } from './catalogue.ts';
import { refusal } from './refusal.ts';

export interface ServiceStatus {
  tradingAllowed: boolean;
  /** The business-continuity plan is in force. */
  bcpTriggered: boolean;
}

interface OrderBlockage {
  orderSides: MutualFundOrderSide[];
  reasonCode: MutualFundOrderBlockageReasonCode;
}

declare module '../frame/domain.ts' {
  interface BankState {
    fundTrading: { status: ServiceStatus; blockages: Record<string, OrderBlockage[]> };
  }
}

export const OPEN_FOR_TRADING: ServiceStatus = { tradingAllowed: true, bcpTriggered: false };

export const orderBlockagesOf = (bank: Bank, customerId: string) => bank.state.fundTrading.blockages[customerId] ?? [];

const LONG_HORIZONS = ['LONG', 'OVER_5_YEARS'];

const isMismatched = (bank: Bank, customerId: string, { isLongTerm }: Fund) =>
  isLongTerm && !LONG_HORIZONS.includes(answersOf(bank, customerId).INVESTMENT_HORIZON?.answer ?? '');

/** A suspended fund neither sells nor takes back its units; whoever holds another may always leave it. */
export function fundBlockagesOf(bank: Bank, customerId: string, fund: Fund) {
  const ownBlockages: MutualFundByIsinBlockageType[] = fund.blockage ? [fund.blockage] : [];
  return {
    buyBlockages: isMismatched(bank, customerId, fund)
      ? [...ownBlockages, 'INVESTMENT_HORIZON_MISMATCHED' as const]
      : ownBlockages,
    sellBlockages: ownBlockages.filter((own) => own === 'FUND_SUSPENSION'),
  };
}

function checkPermission(bank: Bank, customerId: string, { isin }: Fund, side: MutualFundOrderSide) {
  const customer = bank.state.customers[customerId];
  if (!customer) throw forbidden('customer');
  checkMayTrade(bank, customer, { side, isin });
  const isEligible = suitabilityOf(bank, customerId)?.singleFunds === 'ELIGIBLE';
  if (side === 'BUY' && !isEligible) throw refusal('NOT_ELIGIBLE');
}

/** For a purchase that has been ordered: the customer's answers can have changed since. */
export function checkOpenPurchase(bank: Bank, customerId: string, fund: Fund): void {
  checkPermission(bank, customerId, fund, 'BUY');
  if (isMismatched(bank, customerId, fund)) throw refusal('HORIZON_MISMATCH');
}

export function checkGates(bank: Bank, customerId: string, fund: Fund, side: MutualFundOrderSide): void {
  checkPermission(bank, customerId, fund, side);
  if (!bank.state.fundTrading.status.tradingAllowed) throw refusal('TRADING_CLOSED');
  if (orderBlockagesOf(bank, customerId).some(({ orderSides }) => orderSides.includes(side))) {
    throw refusal('SIDE_BLOCKED');
  }
  const { buyBlockages, sellBlockages } = fundBlockagesOf(bank, customerId, fund);
  const [blockage] = side === 'BUY' ? buyBlockages : sellBlockages;
  if (blockage === 'FUND_SUSPENSION') throw refusal(side === 'BUY' ? 'SUSPENDED_BUY' : 'SUSPENDED_SELL');
  if (blockage === 'INVESTMENT_HORIZON_MISMATCHED') throw refusal('HORIZON_MISMATCH');
  if (blockage) throw refusal('NOT_TRADABLE');
}
