/*
 * Sorts loan statuses into pending, active and closed, for code that filters loans by stage.
 */
import { LoanStatusV2 } from '#/core/graphql/schema.generated';

// A rejected loan belongs to no group.

export const PENDING_LOANS_STATUSES_V2: LoanStatusV2[] = [
  LoanStatusV2.Approved,
  LoanStatusV2.PendingActive,
  LoanStatusV2.PendingRingFence,
  LoanStatusV2.PendingTransactionSettled,
  LoanStatusV2.Submitted,
  LoanStatusV2.OnHold,
  LoanStatusV2.Verify,
];

export const ACTIVE_LOANS_STATUSES_V2: LoanStatusV2[] = [LoanStatusV2.Active];

/**
 * Built from the two lists above, so a status added to either is included here.
 */
export const PENDING_AND_ACTIVE_LOANS_STATUSES_V2 = [...ACTIVE_LOANS_STATUSES_V2, ...PENDING_LOANS_STATUSES_V2];

/**
 * PendingClosure counts as closed already, and so is missing from the pending group.
 */
export const CLOSED_LOANS_STATUSES_V2: LoanStatusV2[] = [LoanStatusV2.Closed, LoanStatusV2.PendingClosure];
