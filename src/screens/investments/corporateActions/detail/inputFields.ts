import { Decimal } from 'decimal.js';
import type { CorporateAction } from '../corporateActionStatuses';

export type InputField = Pick<
  CorporateAction['choices'][number],
  'id' | 'amount' | 'descriptionEn' | 'descriptionZhHk'
>;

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
