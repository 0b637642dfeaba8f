/*
 * Lays out a full dark page: an optional background, scrolling content, and up to two buttons that
 * stay in place under it. It holds no state and leaves the presses to the button records.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';

type Props = { children: ReactNode; background?: ReactNode; primaryBtn?: ButtonRecord; tertiaryBtn?: ButtonRecord };

/** The black ground of the status pages, with their buttons below what scrolls. */
export function DarkPage({ children, background, primaryBtn, tertiaryBtn }: Props) {
  // The larger bottom value wins instead of the sum: with no inset, the buttons still keep
  // Spacings.L from the edge.
  const { top, bottom } = useSafeAreaInsets();
  useStatusBar('light-content');

  // The background comes first, so that the rest is drawn over it; it needs absolute positioning
  // of its own to take no room. Button records are spread last and can override theme and type.
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, Spacings.L) }]}>
      {background}
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.buttons}>
        {primaryBtn && <Button theme="dark" {...primaryBtn} />}
        {tertiaryBtn && <Button theme="dark" type="tertiary" {...tertiaryBtn} />}
      </View>
    </View>
  );
}

/**
 * flexGrow lets short content fill the scroll view's height, while long content still scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.black },
  content: { flexGrow: 1, alignItems: 'center', paddingBottom: Spacings.M },
  buttons: { gap: Spacings.S, paddingHorizontal: Spacings.L },
});
