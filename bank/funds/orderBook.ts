import type { Decimal } from 'decimal.js';
import { sum } from '../activities/ledger.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { ActivityStatus, MutualFundOrderSide } from '../frame/schema.generated.ts';
import { findFund } from './catalogue.ts';
import type { Schedule } from './schedule.ts';

export interface FundOrder extends Schedule {
  readonly id: string;
  readonly customerId: string;
  readonly requestId?: string;
  readonly isin: string;
  readonly side: MutualFundOrderSide;
  readonly accountId: string;
  readonly activityId: string;
  /** Taken from the amount of a subscription. */
  readonly fee: string;
  /** The monthly plan that placed it. */
  readonly ruleId?: string;
  status: Extract<ActivityStatus, 'PENDING' | 'OPEN_ORDER' | 'EXECUTED' | 'COMPLETED' | 'CANCELLED' | 'REJECTED'>;
  /** Of a sale: at the latest value until it is executed. */
  amount: string;
  units?: string;
  /** At which it was executed. */
  price?: string;
  /** A purchase, from the cut-off on. */
  isWithFundHouse?: true;
  /** When the fund house decides whether it takes the order on. */
  pending?: { until: string; isRejected: boolean };
}

declare module '../frame/domain.ts' {
  interface BankState {
    fundOrders: FundOrder[];
  }
}

export const isOpen = ({ status }: FundOrder) => status === 'PENDING' || status === 'OPEN_ORDER';

export const fundOrdersOf = (bank: Bank, customerId: string) =>
  bank.state.fundOrders.filter((order) => order.customerId === customerId);

/** What sold units have brought, and the fund house has not paid yet. */
export const fundProceedsOf = ({ state }: Bank, accountId: string, currency: string): Decimal =>
  sum(
    state.fundOrders
      .filter((order) => order.accountId === accountId && order.side === 'SELL' && order.status === 'EXECUTED')
      .filter(({ isin }) => findFund(isin).currency === currency)
      .map(({ amount }) => amount),
  );

export function ownFundOrder(bank: Bank, customerId: string, isMatch: (order: FundOrder) => boolean): FundOrder {
  const order = fundOrdersOf(bank, customerId).find(isMatch);
  if (!order) throw forbidden('fund order');
  return order;
}
