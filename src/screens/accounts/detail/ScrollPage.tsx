/*
 * Lays out a screen as a column: a transparent top bar with the title stays in place, and the
 * children scroll below it in the space that is left.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCardMargin } from '#/components/listingCard/useCardMargin';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

type Props = { title: string; children: ReactNode };

/** Cards under a bar with the way back. */
export function ScrollPage({ title, children }: Props) {
  // Known only at render time, so it joins the static `content` style inline.
  const paddingHorizontal = useCardMargin();
  return (
    <View style={styles.screen}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} centerComponent={title} />
      <ScrollView tabIndex={0} contentContainerStyle={[styles.content, { paddingHorizontal }]}>
        {children}
      </ScrollView>
    </View>
  );
}

/**
 * The bottom inset is padding of the scrolled content, so the last card can be scrolled clear of
 * the screen's edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { gap: Spacings.M, paddingTop: Spacings.S, paddingBottom: SAFE_AREA_BOTTOM_PADDING + Spacings.L },
});
