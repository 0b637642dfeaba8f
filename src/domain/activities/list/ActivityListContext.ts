import { createContext } from 'react';
import type { AccountType } from '#/core/graphql/schema.generated';
import type { ActivityListFilter } from './ActivityListFilter';

export type ActivityListContextValue = {
  filter?: ActivityListFilter;
  updateFilter?: (change: ActivityListFilter) => void;
  clearFilter?: () => void;
  isPressDisabled?: boolean;
  isInDetailScreen?: boolean;
  /** Of the product whose activities are listed. */
  accountType?: AccountType;
  /** A card's rows keep less room at their sides. */
  isInCard?: boolean;
  /** The section's title has told the day, so a row tells the time alone. */
  isUnderDayTitle?: boolean;
  areAmountsHidden?: boolean;
};

export const ActivityListContext = createContext<ActivityListContextValue>({});
