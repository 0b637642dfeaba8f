/*
 * Lays out the frame that summary screens share: a top bar with a back button and a title, then
 * scrolling cards inside a pull-to-refresh wrapper. The caller owns the data and hands in both the
 * refetch and the cards. The styles are exported as well, so that a chart's card defined elsewhere
 * can take its look from here.
 */
import './texts';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

type Props = { title: string; refetch: () => unknown; children: ReactNode };

/** A titled page of cards that a pull refreshes. */
export function SummaryPage({ title, refetch, children }: Props) {
  // The hook takes a list of refetches, here just one. Whatever it returns is spread onto
  // PullToRefresh, so the two must agree on their prop names.
  const refresh = usePullToRefresh([refetch]);
  return (
    <View style={summaryStyles.screen}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={title} headerBackgroundColor={Colors.Primary.white} />
      <PullToRefresh {...refresh}>
        <ScrollView contentContainerStyle={[summaryStyles.cards, { paddingBottom: Theme.bottomSpace + Spacings.L }]}>
          {children}
        </ScrollView>
      </PullToRefresh>
    </View>
  );
}

export function CountingNote() {
  const t = useTranslation();
  return (
    <Text type="Label2LightGrey700" textAlign="center" mx="M">
      {t('insights.categories.breakdown.note')}
    </Text>
  );
}

/**
 * In cards, flexGrow lets short content fill the screen. The page adds its own paddingBottom,
 * which wins over the general padding on that side.
 */
export const summaryStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  cards: { flexGrow: 1, gap: Spacings.M, padding: Spacings.M },
  chartCard: { paddingHorizontal: 0, overflow: 'hidden' },
});
