import type { ReactElement } from 'react';
import type { ScrollViewProps } from 'react-native';
import type { ActivityRecord } from '#/domain/activities/records/ActivityRecord';
import type { ActivitySection } from './activitySections';

export type DayListProps = Pick<ScrollViewProps, 'refreshControl'> & {
  /** The newest first. */
  days: readonly ActivitySection<ActivityRecord>[];
  empty: ReactElement;
  footer: ReactElement;
  /** Comes once for each length of the list, and again when the customer returns to its end. */
  onEndReached: () => void;
};
