/*
 * Carries the history filter and the means to change it from the screen to the filter controls.
 */
import { createContext } from 'react';
import type { Day } from '#/components/dates/hongKongTime';
import type { AuthenticationEventStatus, AuthenticationEventType } from '#/core/graphql/schema.generated';

export type EventsFilter = {
  from?: Day;
  to?: Day;
  eventType?: AuthenticationEventType;
  status?: AuthenticationEventStatus;
};

type FilterState = { filter: EventsFilter; updateFilter: (change: EventsFilter) => void; clearFilter: () => void };

export const AuthenticationEventsFilterContext = createContext<FilterState>({
  filter: {},
  // Without a provider, changes are ignored and the filter stays empty.
  updateFilter: () => {},
  clearFilter: () => {},
});
