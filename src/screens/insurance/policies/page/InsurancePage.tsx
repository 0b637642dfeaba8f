/*
 * Lays out a page with a transparent bar on top and a padded, scrolling column of sections below
 * it. The query decides what fills the page: data comes before an error, and an error before the
 * loading wheel. Pulling down and pressing retry both lead to the same refetch. PageSections gives
 * the same column to pages that bring their own frame and loading.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { InsuranceNavBar } from './InsuranceNavBar';

type Props<Data> = {
  title: string;
  subtitle?: string;
  /**
   * Only undefined means that there is no data yet; null or an empty list is handed to children.
   * hasError counts only until data is there, so a refetch that fails later leaves the sections
   * standing.
   */
  query: { data: Data | undefined; hasError: boolean; refetch: () => Promise<unknown> };
  children: (data: Data) => ReactNode;
};

export function PageSections({ children }: { children: ReactNode }) {
  return (
    <ScrollView contentContainerStyle={pageStyles.sections} tabIndex={0}>
      {children}
    </ScrollView>
  );
}

/** A column of sections that waits for its data. What it has stays while it reads again. */
export function InsurancePage<Data>({ title, subtitle, query, children }: Props<Data>) {
  const { data, hasError, refetch } = query;
  const refresh = usePullToRefresh([refetch]);
  return (
    <View style={pageStyles.page}>
      <TopNavBar
        isTransparent
        leftComponent={BackButtonProps}
        centerComponent={<InsuranceNavBar title={title} subtitle={subtitle} />}
      />
      {data !== undefined && (
        <PullToRefresh {...refresh}>
          <ScrollView contentContainerStyle={pageStyles.sections}>{children(data)}</ScrollView>
        </PullToRefresh>
      )}
      {data === undefined && (hasError ? <ErrorBlock onRetryPress={refetch} /> : <FullscreenLoadingWheel />)}
    </View>
  );
}

/**
 * flexGrow lets short content fill the height. paddingBottom overrides padding on its side, which
 * keeps the last section clear of the bottom inset.
 */
const pageStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  sections: {
    flexGrow: 1,
    gap: Spacings.L,
    padding: Spacings.L,
    paddingBottom: Spacings.L + SAFE_AREA_BOTTOM_PADDING,
  },
});
