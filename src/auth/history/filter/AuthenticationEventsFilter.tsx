/*
 * Builds the filter bar of the login history, with controls for the date, the type and the result.
 * The filter comes from the surrounding context; the code here orders the controls and maps names
 * to them, and the controls update the filter themselves.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { DropdownFilter } from '#/components/dropdownFilter/DropdownFilter';
import { DropdownFilterName } from '#/components/dropdownFilter/DropdownFilterName';
import { AuthenticationEventStatus, AuthenticationEventType } from '#/core/graphql/schema.generated';
import { Spacings } from '#/designKit/theme/Spacings';
import { AuthenticationEventsFilterContext, type EventsFilter } from './AuthenticationEventsFilterContext';
import { ChoiceFilter } from './ChoiceFilter';
import { DateFilter } from './DateFilter';

const DEFAULT_ORDER = [DropdownFilterName.Date, DropdownFilterName.EventType, DropdownFilterName.Status];
type FilterName = (typeof DEFAULT_ORDER)[number];

/**
 * Checking from is enough for the date, as DateFilter sets from and to together.
 */
const isFilteredBy = ({ from, eventType, status }: EventsFilter): Record<FilterName, boolean> => ({
  Date: Boolean(from),
  EventType: Boolean(eventType),
  Status: Boolean(status),
});

/** Those that are set come first. */
function sortFilters(filter: EventsFilter): FilterName[] {
  const isSet = isFilteredBy(filter);
  // Sorts a copy, because sort works in place. The sort is stable, so filters in the same state
  // keep the default order: with just the status set, Date against Status gives 1 - 0 = 1, and the
  // result is Status, Date, EventType.
  return [...DEFAULT_ORDER].sort((a, b) => Number(isSet[b]) - Number(isSet[a]));
}

function renderFilterByName(name: FilterName) {
  switch (name) {
    case DropdownFilterName.Date:
      return <DateFilter />;
    case DropdownFilterName.EventType:
      // The options come from the generated enum, so a type new to the schema is offered without a
      // change here.
      return <ChoiceFilter field="eventType" values={Object.values(AuthenticationEventType)} />;
    case DropdownFilterName.Status:
      return <ChoiceFilter field="status" values={Object.values(AuthenticationEventStatus)} />;
  }
}

export function AuthenticationEventsFilter() {
  const { filter, clearFilter } = use(AuthenticationEventsFilterContext);

  return (
    <DropdownFilter
      filter={filter}
      orderedFilters={sortFilters(filter)}
      renderFilter={renderFilterByName}
      isFilteredBy={isFilteredBy}
      clearFilter={clearFilter}
      filtersContainerStyle={styles.bar}
    />
  );
}

const styles = StyleSheet.create({ bar: { marginTop: Spacings.M, marginBottom: Spacings.S } });
