/*
 * Lays out the login history: a top bar, the filter bar, the event list and an info drawer that
 * opens from the top bar. The screen owns the filter. The filter bar reads and changes it through
 * the context, while the list gets it as a prop.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { AuthenticationEventInfoDrawer } from './AuthenticationEventInfoDrawer';
import { AuthenticationEventsList } from './AuthenticationEventsList';
import { AuthenticationEventsFilter } from './filter/AuthenticationEventsFilter';
import { AuthenticationEventsFilterContext, type EventsFilter } from './filter/AuthenticationEventsFilterContext';

export function AuthenticationEventsScreen() {
  const t = useTranslation();
  const info = useIsVisible();
  const [filter, setFilter] = useState<EventsFilter>({});

  // Merges, so a control sends just its own fields: { status: undefined } over { eventType:
  // 'LOGIN', status: 'FAILED' } drops the status and keeps the type. The updater form works on the
  // latest state, so quick changes don't overwrite one another.
  const updateFilter = (change: EventsFilter) => setFilter((current) => ({ ...current, ...change }));
  const clearFilter = () => setFilter({});

  // JSON.stringify leaves out undefined fields, so { status: undefined } and {} both give the key
  // '{}', and the list is not remounted between them.
  return (
    <View style={styles.screen}>
      <TopNavBar
        leftComponent={BackButtonProps}
        centerComponent={t('iam.authenticationEvents.title')}
        rightComponent={{ icon: 'moreInfo', label: t('iam.authenticationEvents.infoDrawer.title'), onPress: info.show }}
      />
      <AuthenticationEventsFilterContext value={{ filter, updateFilter, clearFilter }}>
        <AuthenticationEventsFilter />
      </AuthenticationEventsFilterContext>
      {/* Another filter is another list: it starts at the top, and a late page of the old one cannot join it. */}
      <AuthenticationEventsList key={JSON.stringify(filter)} filter={filter} />
      <AuthenticationEventInfoDrawer isVisible={info.isVisible} onDismiss={info.hide} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Primary.white } });
