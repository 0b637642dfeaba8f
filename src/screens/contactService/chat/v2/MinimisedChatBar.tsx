import { StyleSheet, View } from 'react-native';
import { BOTTOM_TAB_HEIGHT } from '#/components/bottomTabBar/sizes';
import { useTabBarBottomSpacing } from '#/components/bottomTabBar/useTabBarBottomSpacing';
import { CountBadge } from '#/components/countBadge/CountBadge';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import '../service/texts';

/** Floats above the tab bar while a chat is open, and brings it back. */
export function MinimisedChatBar() {
  const t = useTranslation();
  const isVisible = useTypedSelector((state) => state.chat.shouldShowMinimisedBar);
  const unreadCount = useTypedSelector((state) => state.chat.unreadChatCount);
  const bottom = useTabBarBottomSpacing() + BOTTOM_TAB_HEIGHT + Spacings.SM;
  if (!isVisible) return null;

  return (
    <View style={[styles.place, { bottom }]}>
      <PressableOpacity onPress={() => NavigationService.navigateWithParams(Routes.ChatV2)} viewStyle={styles.bar}>
        <Icon name="chat" size={Spacings.ML} />
        <Text type="Label1BoldBlack">{t('contactService.chat.minimised')}</Text>
        {unreadCount ? <CountBadge count={unreadCount} mode="filter" /> : null}
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    height: MIN_TOUCH_TARGET,
    paddingHorizontal: Spacings.ML,
    borderRadius: MIN_TOUCH_TARGET / 2,
    backgroundColor: Colors.Supporting.highlight,
  },
});
