/*
 * Maps the status of an adjustment to its pill: a colour type and a key that completes the name of
 * the translated label.
 */
import { MastercardAdjustmentStatus } from '#/core/graphql/schema.generated';
import { PillType } from '#/designKit/pill/Pill';

/**
 * Shared by three statuses, so the customer sees one pill until the adjustment completes or fails.
 */
const PENDING = { key: 'PENDING', pillType: PillType.FREQUENCY } as const;

const PILLS = {
  [MastercardAdjustmentStatus.Initiated]: PENDING,
  [MastercardAdjustmentStatus.Processing]: PENDING,
  [MastercardAdjustmentStatus.Confirmed]: PENDING,
  [MastercardAdjustmentStatus.Completed]: { key: 'COMPLETED', pillType: PillType.POSITIVE },
  [MastercardAdjustmentStatus.Failed]: { key: 'FAILED', pillType: PillType.FAILED },
} as const;

/** Nothing for a status that this version does not know. */
export const getPillSpecFromStatus = (status: MastercardAdjustmentStatus) =>
  Object.hasOwn(PILLS, status) ? PILLS[status] : undefined;
