/*
 * Puts a gift icon in the top bar and, in logins chosen by an editable pattern, a pill below it
 * for six seconds. The referral configuration decides where the icon leads and whether the pill
 * may appear at all. Showing the pill is recorded in the store, which keeps it from starting again
 * in the same login. Icon and pill open the same page but report different sources.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { setMgmPillAnimationShown } from '#/domain/content/marketing/marketingSlice';
import { MGMEntrySource } from '#/domain/rewards/referral/MGMEntrySource';
import { useMgmConfig } from '#/domain/rewards/referral/useMgmConfig';
import { FADE_IN } from '#/platform/animation/motion';
import { TopBarIcon, type TopBarIconProps } from '../home/TopBarIcon';
import { getNavToMGM } from './getNavToMGM';
import { useShouldShowMGMAnimation } from './useShouldShowMGMAnimation';
import './texts';

const PILL_HEIGHT = 20;
const POINTER_SIZE = 8;
/**
 * In milliseconds, as setTimeout takes it.
 */
const PILL_TIME = 6000;

/** Leads to the referral page, and now and then says so in a small pill below. */
export function MGMNavBarIcon(props: Omit<TopBarIconProps, 'onPress'>) {
  const t = useTranslation();
  const { isMgmOn } = useMgmConfig();
  const hasPill = useReferralPill(isMgmOn);

  // With referrals off the icon stays and leads to the share page instead. The caller's props are
  // spread last, so they win over the name and label set here, while the type keeps onPress out of
  // their reach.
  return (
    <View>
      <TopBarIcon
        iconName="gift"
        accessibilityLabel={t('dashboard.referral.icon')}
        onPress={
          isMgmOn
            ? getNavToMGM(MGMEntrySource.TOP_MGM_CTA_ICON)
            : () => NavigationService.navigateWithParams(Routes.ShareKiv)
        }
        {...props}
      />
      {hasPill && (
        <Animated.View style={[styles.place, { animationName: FADE_IN, animationDuration: Theme.duration.calm }]}>
          <View style={styles.pointer} />
          <PressableOpacity onPress={getNavToMGM(MGMEntrySource.TOP_MGM_CTA_PILL)} viewStyle={styles.pill}>
            <Text type="Label2MediumWhite" numberOfLines={1}>
              {t('dashboard.referral.pill')}
            </Text>
          </PressableOpacity>
        </Animated.View>
      )}
    </View>
  );
}

/** Out for a few seconds, once in a login that is meant to have it. */
function useReferralPill(isMgmOn: boolean): boolean {
  const dispatch = useTypedDispatch();
  const isDue = useShouldShowMGMAnimation('dashboard.referral.pill.logins', 'mgm_dashboard_pill');
  // useIsShown has to come first: behind a false operand it would be skipped, and the number of
  // hooks would change between renders.
  const mayStart = useIsShown() && isMgmOn && isDue;
  const [isOut, setIsOut] = useState(false);

  // An effect event, so the effect below can call it without listing it as a dependency.
  const start = useEffectEvent(() => {
    setIsOut(true);
    dispatch(setMgmPillAnimationShown());
  });
  useEffect(() => {
    if (mayStart) start();
  }, [mayStart]);

  // The timer hangs on isOut and not on mayStart. Recording the showing turns mayStart false at
  // once, and a cleanup tied to it would cancel the timer and leave the pill out. The cleanup here
  // also stops the timer on unmount.
  useEffect(() => {
    if (!isOut) return;
    const timer = setTimeout(() => setIsOut(false), PILL_TIME);
    return () => clearTimeout(timer);
  }, [isOut]);

  return isOut;
}

/**
 * The pointer is an 8-point square turned by 45 degrees and raised by 4, so its upper half stands
 * out above the pill as a small arrow. Half of the pill's height as its radius makes the ends
 * round.
 */
const styles = StyleSheet.create({
  // Ends where the icon does, however wide the icon's place is.
  place: { position: 'absolute', top: '100%', right: '50%', marginRight: -Spacings.M, marginTop: -Spacings.XS },
  pointer: {
    position: 'absolute',
    top: -POINTER_SIZE / 2,
    right: Spacings.SM,
    width: POINTER_SIZE,
    height: POINTER_SIZE,
    backgroundColor: Colors.Primary.brand,
    transform: [{ rotate: '45deg' }],
  },
  pill: {
    height: PILL_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: Spacings.S,
    borderRadius: PILL_HEIGHT / 2,
    backgroundColor: Colors.Primary.brand,
  },
});
