/*
 * Provides the frame for the credit pages: a gradient, a transparent top bar with a button for
 * hiding amounts, and a scrolling area with pull to refresh. `Section` gives blocks inside it
 * their margins, and children that need the full width can go without it.
 */
import '#/domain/credit/texts';
import './texts';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { CreditPullToRefresh } from '../account/CreditPullToRefresh';

/** A page of the credit account that scrolls under the tab bar. */
export function CreditPage({ children }: { children: ReactNode }) {
  const t = useTranslation();
  // The frame does not pass this flag to its children. The screens read the same hook for
  // themselves.
  const { hasHiddenAccountBalance, hideAccountBalance, iconName } = useHideAccountBalance();
  const clearOfTabBar = useBottomTabBarAwareStyle(Spacings.L);
  // Names what a press will do, not the current state: hidden amounts give the label for showing
  // them.
  const eyeLabel = t(
    hasHiddenAccountBalance ? 'lending.creditAccount.showAmounts' : 'lending.creditAccount.hideAmounts',
  );

  // The gradient comes first so that the later siblings are drawn over it. It lies outside the
  // scroll view and stays put while the content moves, and the transparent bar and refresh area
  // let it show through.
  return (
    <View style={styles.page}>
      <SafeLinearGradient
        colors={[Colors.Supporting.lightRoyalPurple, Colors.Supporting.background]}
        style={styles.pattern}
      />
      <TopNavBar
        isTransparent
        leftComponent={BackButtonProps}
        centerComponent={t('lending.creditAccount.header')}
        rightComponent={{ icon: iconName, label: eyeLabel, onPress: hideAccountBalance }}
      />
      <CreditPullToRefresh backgroundColor={Colors.Primary.transparent}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={clearOfTabBar}>
          {children}
        </ScrollView>
      </CreditPullToRefresh>
    </View>
  );
}

/** One block of the page, between its side margins. */
export function Section({ children }: { children: ReactNode }) {
  return <View style={styles.section}>{children}</View>;
}

/**
 * The side margin of `section` is also assumed by `getTopLoadingRectangleWidth`, which subtracts
 * `L` twice from the screen width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  pattern: { position: 'absolute', top: 0, left: 0, right: 0, height: 360 },
  section: { marginHorizontal: Spacings.L, marginBottom: Spacings.L },
});
