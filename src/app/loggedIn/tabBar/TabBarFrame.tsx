/*
 * Lays the tab bar over the bottom of the app: a gradient, the background of the chosen look, and
 * the home, action and More buttons. The active tab decides which button is lit and, together with
 * a switch in the store, whether the bar shows. That result drives one animated progress value,
 * from which display, opacity and offset are derived, so the gradient and the bar move as one.
 * Home and More presses go to the parent, while the action button opens its menu from here.
 */
import '../texts';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, useReducedMotion, withTiming } from 'react-native-reanimated';
import { useTutorialAnchor } from '#/app/dashboard/tutorial/useTutorialAnchor';
import {
  BOTTOM_TAB_BAR_SLIDE_DURATION,
  MORE_BUTTON_FADE_OUT_ANIMATION_DELAY,
  ROUTES_WITH_BOTTOM_TAB_BAR,
} from '#/components/bottomTabBar/routesWithBar';
import { BOTTOM_TAB_HEIGHT, BOTTOM_TAB_WIDTH, MIN_BOTTOM_BAR_HEIGHT } from '#/components/bottomTabBar/sizes';
import { useTabBarBottomSpacing } from '#/components/bottomTabBar/useTabBarBottomSpacing';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { fadeTiming } from '#/platform/animation/motion';
import { KivActionButton } from '../actionsMenu/KivActionButton';
import { GradientOverlay } from './GradientOverlay';
import { type PillProps, pillStyles } from './pill';
import { TabButton, type TabColors } from './TabButton';

export type TabBarProps = { activeTab: string; onHomePress: () => void; onMoreMenuPress: () => void };

/**
 * Background is passed as a component, not as an element, because the frame has to hand it the
 * bottom spacing.
 */
type Props = TabBarProps & { Background: ComponentType<PillProps>; colors: TabColors; gradientColor?: string };

/** What both looks of the bar share: its buttons, and where it shows. */
export function TabBarFrame({ activeTab, onHomePress, onMoreMenuPress, Background, colors, gradientColor }: Props) {
  const t = useTranslation();
  const bottomSpacing = useTabBarBottomSpacing();
  const isSwitchedOn = useTypedSelector((state) => state.app.isBottomTabBarVisible);
  // Both must hold: a route that is not in the set hides the bar even while the store has it
  // switched on.
  const isVisible = isSwitchedOn && ROUTES_WITH_BOTTOM_TAB_BAR.has(activeTab);
  // With reduced motion the offset stays 0 throughout, so the bar only fades.
  const travel = useReducedMotion() ? 0 : MIN_BOTTOM_BAR_HEIGHT;

  // It leaves faster than it comes, to be gone before the next screen's buttons are there.
  const duration = isVisible ? BOTTOM_TAB_BAR_SLIDE_DURATION : MORE_BUTTON_FADE_OUT_ANIMATION_DELAY;
  // Runs towards 1 to show the bar and towards 0 to hide it. A change half way goes on from the
  // value reached, without a jump.
  const progress = useDerivedValue(() => withTiming(isVisible ? 1 : 0, fadeTiming(duration)));
  // At a progress of 0.25 the bar has a quarter of its opacity and sits three quarters of the
  // travel below its place. Only at 0 does display take it out of the layout, so it stays drawn
  // until the fade has ended.
  const slide = useAnimatedStyle(() => ({
    display: progress.get() > 0 ? 'flex' : 'none',
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * travel }],
  }));

  // Hiding from assistive technology and letting touches through follow isVisible at once, not the
  // progress. A bar that is still fading out therefore no longer catches a press meant for the
  // next screen.
  return (
    <>
      <Animated.View style={[styles.gradient, slide]}>
        <GradientOverlay color={gradientColor} />
      </Animated.View>
      <Animated.View
        aria-hidden={!isVisible}
        style={[styles.bar, { height: bottomSpacing + BOTTOM_TAB_HEIGHT }, !isVisible && styles.leaving, slide]}
        testID="BottomTabBar"
      >
        <Background tabBarBottomSpacing={bottomSpacing} />
        <View
          ref={useTutorialAnchor(3)}
          collapsable={false}
          role="navigation"
          style={[pillStyles.pill, styles.buttons]}
        >
          <TabButton
            label={t('common.tabs.home')}
            icon="home"
            activeIcon="homeActive"
            isActive={activeTab === Routes.Dashboard}
            colors={colors}
            onPress={onHomePress}
          />
          <KivActionButton.Static onPress={() => NavigationService.navigateIfNecessary(Routes.ActionsMenu)} />
          <TabButton
            label={t('common.tabs.more')}
            icon="grid"
            activeIcon="gridActive"
            isActive={activeTab === Routes.MoreMenuScreen}
            colors={colors}
            onPress={onMoreMenuPress}
          />
        </View>
      </Animated.View>
    </>
  );
}

/**
 * The gradient spans the full width above the page, so it must not take touches.
 */
const styles = StyleSheet.create({
  gradient: { position: 'absolute', bottom: 0, width: '100%', pointerEvents: 'none' },
  // No wider than the pill, so that what lies beside it can still be touched.
  bar: { position: 'absolute', bottom: 0, alignSelf: 'center', width: BOTTOM_TAB_WIDTH },
  leaving: { pointerEvents: 'none' },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
