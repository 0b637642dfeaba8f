import { InvestmentVoluntaryCorporateActionStatus as Status } from '#/core/graphql/schema.generated';
import type { VoluntaryCorporateActionFragment } from './corporateActions.generated';

export type CorporateAction = VoluntaryCorporateActionFragment;

export const VALID_VOLUNTARY_CORPORATE_ACTION_STATUSES: readonly Status[] = [
  Status.Expired,
  Status.Open,
  Status.PendingChoiceSelection,
  Status.PendingCustodian,
  Status.PendingSettlement,
  Status.Rejected,
  Status.Success,
  Status.Closed,
];

/** With an election that can be changed. */
export const EDITABLE_MODE_STATUSES: readonly Status[] = [Status.Open, Status.Success, Status.Rejected];

/** While an election can be made or changed. */
export const isUndecided = ({ status }: Pick<CorporateAction, 'status'>): boolean =>
  status === Status.PendingChoiceSelection || EDITABLE_MODE_STATUSES.includes(status);

/** With nothing left to decide. */
export const PAST_STATUSES: readonly Status[] = [Status.PendingSettlement, Status.Expired, Status.Closed];

export const getIsEditMode = ({ status }: Pick<CorporateAction, 'status'>): boolean =>
  EDITABLE_MODE_STATUSES.includes(status);

export const getHasPastExpiryDate = ({ expiryDate }: Pick<CorporateAction, 'expiryDate'>, now = Date.now()): boolean =>
  Date.parse(expiryDate) <= now;
