import { InvestmentCurrency, InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import type { IpoItemFragment } from '#/domain/investments/ipos/ipos.generated';

export type IpoItem = IpoItemFragment;

export const IPO_DEFAULT_CURRENCY = InvestmentCurrency.Hkd;

/** In the order in which an offering passes through them. */
export const IPO_STATUS_SEQUENCE: readonly InvestmentIpoStatus[] = [
  InvestmentIpoStatus.Available,
  InvestmentIpoStatus.Applied,
  InvestmentIpoStatus.ClosedProcessing,
  InvestmentIpoStatus.PostAllotment,
  InvestmentIpoStatus.Listed,
];

export const ipoStatusGroupToStatusesMap = {
  available: [InvestmentIpoStatus.Available],
  applied: [InvestmentIpoStatus.Applied, InvestmentIpoStatus.ClosedProcessing, InvestmentIpoStatus.PostAllotment],
  completed: [InvestmentIpoStatus.Listed],
};
export type IpoStatusGroup = keyof typeof ipoStatusGroupToStatusesMap;

/** Whether an offering in `currentStatus` has reached a step. A status of the future has reached none. */
export const isCompletedByStatus = (currentStatus: InvestmentIpoStatus, stepStatus: InvestmentIpoStatus): boolean =>
  IPO_STATUS_SEQUENCE.indexOf(currentStatus) >= IPO_STATUS_SEQUENCE.indexOf(stepStatus);
