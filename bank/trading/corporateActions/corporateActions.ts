import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import { forbidden, refusals } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { charged, credited } from '../../frame/rounding.ts';
import type {
  InvestmentVoluntaryCorporateActionStatus,
  InvestmentVoluntaryCorporateActionType,
} from '../../frame/schema.generated.ts';

export interface Choice {
  readonly id: string;
  amount: number;
  readonly descriptionEn: string;
  readonly descriptionZhHk: string;
  /** What one share or right brings in money, and in shares of which stock. */
  readonly cash?: string;
  readonly shares?: { readonly ric: string; readonly ratio: string };
}

export interface CorporateAction {
  readonly id: string;
  readonly customerId: string;
  readonly ric: string;
  readonly type: InvestmentVoluntaryCorporateActionType;
  status: InvestmentVoluntaryCorporateActionStatus;
  readonly expiryDate: string;
  readonly paymentDate: string;
  readonly descriptionEn: string;
  readonly descriptionZhHk: string;
  readonly entitledAmount: number;
  readonly choices: Choice[];
  readonly dividendPerShare?: string;
  /** For one new share. */
  readonly subscriptionPrice?: string;
  readonly requestIds: string[];
  /** Of rights that nobody has decided on. */
  isReminded?: true;
  /** While the custodian decides on an election. */
  decision?: { at: string; isRejected: boolean };
  /** What the custodian had confirmed before the latest election, which may be refused. */
  confirmed?: readonly Pick<Choice, 'id' | 'amount'>[];
  /** The money that a subscription sets aside, as an activity, and the shares that a tender does. */
  activityId?: string;
  holdId?: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    corporateActions: CorporateAction[];
  }
}

export const SUBSCRIPTION_FEE = new Decimal(30);

export const refusalOf = refusals({
  EXPIRED: ['ERR_INVEST_VCA_001', 'The time to elect is over.'],
  EXCEEDS_ENTITLEMENT: ['ERR_INVEST_VCA_002', 'More than the customer is entitled to.'],
  CASH: ['ERR_INVEST_VCA_003', 'The investment account has too little cash.'],
  DECLINED: ['ERR_INVEST_VCA_004', 'The custodian declined the election.'],
  INVALID: ['ERR_INVEST_VCA_005', 'The election does not fit the action.'],
  SHARES: ['ERR_INVEST_VCA_006', 'The shares are not there any more, or an order has set them aside.'],
  CHANGED: ['ERR_INVEST_VCA_007', 'Another election stands than the customer reviewed.'],
});

export function ownCorporateAction(bank: Bank, customerId: string, id: string): CorporateAction {
  const action = bank.state.corporateActions.find((one) => one.id === id && one.customerId === customerId);
  if (!action) throw forbidden('corporate action');
  return action;
}

export const isRightsIssue = ({ type }: CorporateAction) => type === 'RIGHTS_ISSUE';

/**
 * Whether it still holds money or shares of the customer, or will bring some. A dividend does so without any election:
 * whoever makes no choice is paid in cash.
 */
export const isOwed = ({ type, status, activityId, holdId }: CorporateAction) =>
  status !== 'CLOSED' &&
  status !== 'EXPIRED' &&
  Boolean(activityId || holdId || status === 'PENDING_SETTLEMENT' || type === 'CHOICE_DIVIDEND_ISSUE');

/** The first choice of a rights issue is to let the rights lapse. */
export const electableChoicesOf = (action: CorporateAction) => action.choices.slice(isRightsIssue(action) ? 1 : 0);

export const electedAmountOf = (action: CorporateAction): number =>
  sum(electableChoicesOf(action).map(({ amount }) => amount)).toNumber();

export const ratioOf = (action: CorporateAction) => electableChoicesOf(action)[0]?.shares?.ratio ?? '0';

/** Fractions of a share are not issued. */
export const sharesFrom = ({ amount, shares }: Choice) => Decimal.mul(amount, shares?.ratio ?? 0).floor();

/** For how many of the shares or rights elected those whole new shares are issued. */
export const takenFor = (choice: Choice) =>
  choice.shares ? sharesFrom(choice).div(choice.shares.ratio).ceil().toNumber() : choice.amount;

export const cashFrom = ({ amount, cash = '0' }: Choice) => credited(Decimal.mul(amount, cash));

export function subscriptionCostOf(action: CorporateAction, rights: number) {
  if (!action.subscriptionPrice) throw refusalOf('INVALID');
  const shares = Decimal.mul(rights, ratioOf(action)).floor();
  const amount = charged(shares.times(action.subscriptionPrice));
  return { shares, amount, fee: SUBSCRIPTION_FEE, total: amount.plus(SUBSCRIPTION_FEE) };
}
