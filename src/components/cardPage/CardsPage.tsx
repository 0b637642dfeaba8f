/*
 * Lays out a titled page whose cards scroll and can be pulled to refresh. The queries go through
 * `usePullToRefresh`, and what it returns is spread into the wrapper around the list. The side
 * margin comes from a hook and joins the content's style at render, while the gap and the vertical
 * padding are fixed in the style sheet.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCardMargin } from '#/components/listingCard/useCardMargin';
import { type PullToRefreshQuery, usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { Colors } from '#/designKit/colors/Colors';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

type Props = Pick<ComponentProps<typeof TopNavBar>, 'rightComponent'> & {
  title: string;
  onPullToRefresh: readonly PullToRefreshQuery[];
  children: ReactNode;
};

/** A page of cards under a title. */
export function CardsPage({ title, rightComponent, onPullToRefresh, children }: Props) {
  // Goes on the scroll view's content and not on the scroll view, which so keeps the full width of
  // the page.
  const paddingHorizontal = useCardMargin();
  const refresh = usePullToRefresh(onPullToRefresh);
  return (
    <View style={styles.page}>
      <TopNavBar
        isTransparent
        leftComponent={BackButtonProps}
        centerComponent={title}
        rightComponent={rightComponent}
      />
      <PullToRefresh {...refresh}>
        <ScrollView contentContainerStyle={[styles.content, { paddingHorizontal }]}>{children}</ScrollView>
      </PullToRefresh>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { gap: Spacings.L, paddingTop: Spacings.S, paddingBottom: SAFE_AREA_BOTTOM_PADDING + Spacings.L },
});
