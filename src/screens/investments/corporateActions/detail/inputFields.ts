import { Decimal } from 'decimal.js';
import { InvestmentVoluntaryCorporateActionStatus as Status } from '#/core/graphql/schema.generated';
import type { CorporateAction } from '../corporateActionStatuses';

export type InputField = Pick<
  CorporateAction['choices'][number],
  'id' | 'amount' | 'descriptionEn' | 'descriptionZhHk'
>;

/** The custodian has refused the election of any other, or has none. */
const STANDING_STATUSES: readonly Status[] = [Status.Open, Status.Success];

export const INPUT_INTERVAL = { intervalIncrement: 1, intervalDecrement: 1 };

/** The first choice of a rights issue lets the rights lapse. It is sent back as it came. */
export const getSliceIndex = (isRightsIssue: boolean): number => (isRightsIssue ? 1 : 0);

export const getEligibleSharesAmount = (entitledAmount: number | null | undefined): number =>
  Math.max(entitledAmount ?? 0, 0);

/** Before there is an election, a single choice is proposed for all. Among several, none is. */
export const getInitialInputFields = (
  choices: readonly InputField[],
  entitledAmount: number,
  isPendingChoiceSelection: boolean,
): InputField[] =>
  choices.map(({ id, amount, descriptionEn, descriptionZhHk }) => ({
    id,
    descriptionEn,
    descriptionZhHk,
    amount: isPendingChoiceSelection ? (choices.length === 1 ? getEligibleSharesAmount(entitledAmount) : 0) : amount,
  }));

export const getTotal = (fields: readonly Pick<InputField, 'amount'>[]): number =>
  fields.reduce((total, { amount }) => total + amount, 0);

/** Fractions of a share are not issued. */
export const getRightIssueSubscribedShares = (
  totalRights: number,
  details: CorporateAction['rightsIssueDetails'],
): number =>
  Decimal.mul(totalRights, details?.ratio ?? 0)
    .floor()
    .toNumber();

/** Whether it is more than the subscription that stands now. Whoever may no longer buy can only give rights up. */
export const asksForMore = ({ status, choices }: CorporateAction, totalRights: number): boolean =>
  totalRights > (STANDING_STATUSES.includes(status) ? getTotal(choices.slice(getSliceIndex(true))) : 0);

/** What the subscription that stands now has set aside. A change pays with it first. */
export function getSetAside({ status, choices, rightsIssueDetails }: CorporateAction, fee: number): number {
  if (!rightsIssueDetails || !STANDING_STATUSES.includes(status)) return 0;
  const shares = getRightIssueSubscribedShares(getTotal(choices.slice(getSliceIndex(true))), rightsIssueDetails);
  return shares > 0 ? Decimal.mul(shares, rightsIssueDetails.subscriptionPrice).plus(fee).toNumber() : 0;
}

/** An election that stands has to change first, and can be taken back. One that was refused can be sent again as it was. */
export const isWorthSending = (status: Status, total: number, hasChanged: boolean): boolean =>
  STANDING_STATUSES.includes(status) ? hasChanged : total > 0;

export const isCovered = (cost: number | undefined, buyingPower: number, setAside: number): boolean =>
  Decimal.add(buyingPower, setAside).gte(cost ?? 0);
