/*
 * Shows the full activity list under a top bar, with a button that leads to the analytics screen.
 * The route parameters become the starting filter; from then on the filter lives in state here,
 * and the list below reads it and changes it through callbacks.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';
import { ActivityList } from './ActivityList';

export function ActivitiesTabScreen({ route }: ScreenProps<'ActivitiesTabScreen'>) {
  const t = useTranslation();
  // The animation setting travels with the route parameters but is no filter. Left in, it would
  // reach the list as one, and would also make two equal filters differ in the key below.
  const { navAnimation: _, ...defaultFilter } = route.params ?? {};
  const openInsights = () => NavigationService.navigateWithParams(Routes.AnalyticsHome);

  return (
    <View style={styles.screen}>
      <TopNavBar
        leftComponent={BackButtonProps}
        centerComponent={t('transactions.listing.title')}
        rightComponent={{ icon: 'barChart', label: t('transactions.listing.insights'), onPress: openInsights }}
      />
      {/* New parameters replace the filter of a screen that is already open. */}
      <ActivitiesScreen key={JSON.stringify(defaultFilter)} defaultFilter={defaultFilter} />
    </View>
  );
}

export function ActivitiesScreen({ defaultFilter = {} }: { defaultFilter?: ActivityListFilter }) {
  // State takes the default at mount only, which is why the caller changes the key to bring in
  // another one. Later changes are merged by name: setting categories keeps the accounts chosen
  // before, while clearing drops the defaults too.
  const [filter, setFilter] = useState(defaultFilter);
  return (
    <ActivityList
      filter={filter}
      updateFilter={(change) => setFilter((current) => ({ ...current, ...change }))}
      clearFilter={() => setFilter({})}
    />
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Primary.white } });
