/*
 * Draws the panel that holds the dashboard's lower content, with an arrow that opens My Wallet.
 * One shared value, from 0 at rest to 1 when lowered, drives the panel's position. The arrow sends
 * it to 1 and navigates; the return of focus to the screen sends it back to 0.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { MY_WALLET_SLIDE_DURATION } from './shellAnimation';
import './texts';

export const BOTTOM_CONTAINER_TRANSLATE_Y = 400;

const ARROW_SIZE = 20;
/**
 * Both directions use the same timing, so the panel comes back at the pace at which it left.
 */
const SLIDE = { duration: MY_WALLET_SLIDE_DURATION };

/** The dashboard's lower panel. It slides down to make room for My Wallet. */
export function BottomContentContainer({ children }: { children: ReactNode }) {
  const t = useTranslation();
  const isMyWalletTransitionEnabled = useTypedSelector((state) => state.app.isMyWalletTransitionEnabled);
  const clearOfTabBar = useBottomTabBarAwareStyle(Spacings.L);

  const slide = useSharedValue(0);
  // Halfway, at 0.5, the panel stands 0.5 * 400 = 200 below its place. A transform moves it
  // without a new layout of what is around it.
  const offset = useAnimatedStyle(() => ({ transform: [{ translateY: slide.get() * BOTTOM_CONTAINER_TRANSLATE_Y }] }));
  // Without this the panel would stay lowered after the customer comes back from My Wallet. On the
  // first visit it goes from 0 to 0, so nothing moves.
  useFocusEffect(() => slide.set(withTiming(0, SLIDE)));

  function openMyWallet() {
    // The slide starts before the navigation and is not awaited, so the panel goes down while the
    // wallet fades in.
    slide.set(withTiming(1, SLIDE));
    NavigationService.navigateWithParams(Routes.MyWalletScreen, { navAnimation: NavigationAnimation.FADE });
  }

  return (
    <Animated.View style={[styles.panel, Shadows.moduleShadow, clearOfTabBar, offset]}>
      <View style={styles.arrow}>
        {isMyWalletTransitionEnabled && (
          <PressableOpacity aria-label={t('dashboard.openMyWallet')} onPress={openMyWallet}>
            <Icon name="chevronDown" size={ARROW_SIZE} color={Colors.Supporting.grey700} />
          </PressableOpacity>
        )}
      </View>
      {children}
    </Animated.View>
  );
}

/**
 * The panel grows to fill what is left of the page, so its background reaches the bottom even when
 * its content is short.
 */
const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    paddingTop: Spacings.SM,
    borderTopLeftRadius: Theme.borderRadius.xxl,
    borderTopRightRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Supporting.background,
  },
  // Its room is kept, so that nothing jumps when it comes.
  arrow: { height: ARROW_SIZE, alignSelf: 'center' },
});
