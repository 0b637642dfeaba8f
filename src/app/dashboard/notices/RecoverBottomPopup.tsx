import './texts';
import { use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { BOTTOM_TAB_HEIGHT } from '#/components/bottomTabBar/sizes';
import { useTabBarBottomSpacing } from '#/components/bottomTabBar/useTabBarBottomSpacing';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';

const BOTTOM_RECOVER_DIALOG_HEIGHT = 64;
const TIME_TO_RECOVER = 5000;

/** Offers for a moment to bring a dismissed notice back. The offer ends when the customer moves on. */
export function RecoverBottomPopup({ isOnDashboard }: { isOnDashboard: boolean }) {
  const t = useTranslation();
  const { recoverNotice, finishNoticeAction } = use(DashboardContext);
  const bottom = useTabBarBottomSpacing() + BOTTOM_TAB_HEIGHT + Spacings.SM;

  const finish = useEffectEvent(finishNoticeAction);
  useEffect(() => {
    const timer = setTimeout(() => finish(), isOnDashboard ? TIME_TO_RECOVER : 0);
    return () => clearTimeout(timer);
  }, [isOnDashboard]);

  return (
    <View style={[styles.bar, { bottom }]}>
      <View style={styles.title}>
        <Text type="Label1MediumBlack" role="alert">
          {t('dashboard.notice.dismissed')}
        </Text>
      </View>
      <PressableOpacity onPress={recoverNotice}>
        <Text type="Label1BoldBlack">{t('dashboard.notice.recover')}</Text>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: Spacings.M,
    right: Spacings.M,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: BOTTOM_RECOVER_DIALOG_HEIGHT,
    paddingHorizontal: Spacings.ML,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.highlight,
  },
  title: { flex: 1 },
});
