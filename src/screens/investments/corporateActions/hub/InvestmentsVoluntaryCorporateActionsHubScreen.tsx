/*
 * Puts two lists of corporate actions behind tabs, one for those still open to a choice and one
 * for the past. The selected tab is the screen's only state, and it decides which list is mounted.
 * Both lists run the same query with the same variables, so the second can start from what the
 * first left in the cache.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedTabs } from '#/components/animatedTabs/AnimatedTabs';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { InvestmentsVoluntaryCorporateActionsElection } from './InvestmentsVoluntaryCorporateActionsElection';
import { InvestmentsVoluntaryCorporateActionsHistory } from './InvestmentsVoluntaryCorporateActionsHistory';

type Tab = 'Election' | 'History';

export function InvestmentsVoluntaryCorporateActionsHubScreen() {
  const t = useTranslation();
  // Lives as long as the screen does, so a freshly opened screen starts on the election tab.
  const [tab, setTab] = useState<Tab>('Election');

  // Switching tabs unmounts the other list, so its scroll position is lost and its query hook runs
  // anew on return.
  return (
    <View style={styles.screen}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('investments.voluntaryCorporateActions.title')} />
      <AnimatedTabs<Tab>
        items={[
          { key: 'Election', label: t('investments.voluntaryCorporateActions.tab.election') },
          { key: 'History', label: t('investments.voluntaryCorporateActions.tab.history') },
        ]}
        selectedTab={tab}
        onTabPress={setTab}
      />
      {tab === 'Election' ? (
        <InvestmentsVoluntaryCorporateActionsElection />
      ) : (
        <InvestmentsVoluntaryCorporateActionsHistory />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Primary.white } });
