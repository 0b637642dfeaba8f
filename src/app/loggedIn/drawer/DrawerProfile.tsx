/*
 * Shows the customer's avatar with the unread chat count, and the nickname from the store below
 * it. A round badge on the avatar's corner opens the personal details; the parent leaves it out
 * through isEditable while a mandatory task is open.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ProfileAvatar } from '#/domain/customer/profile/ProfileAvatar';
import { useUnreadChatCount } from '#/screens/contactService/chat/useUnreadChatCount';
import { openFromDrawer } from './openFromDrawer';

/**
 * Serves as width, height and, halved, as corner radius: 24 with a radius of 12 gives a circle,
 * which stays round if the size is changed here.
 */
const BADGE_SIZE = 24;

export function DrawerProfile({ isEditable }: { isEditable: boolean }) {
  const t = useTranslation();
  const unreadChatCount = useUnreadChatCount();
  const nickname = useTypedSelector((state) => state.customer.nickname);

  return (
    <View style={styles.block}>
      <View>
        <ProfileAvatar unreadChatCount={unreadChatCount} />
        {isEditable && (
          <PressableOpacity
            aria-label={t('drawer.editProfile')}
            onPress={() => openFromDrawer(Routes.PersonalDetailsScreen)}
            rootStyle={styles.badge}
          >
            <Icon name="edit" size={14} />
          </PressableOpacity>
        )}
      </View>
      <Text type="H3BoldBlack" textAlign="center" numberOfLines={2}>
        {nickname}
      </Text>
    </View>
  );
}

/**
 * The negative offsets push the badge past the avatar's corner. They count from the View around
 * the avatar, which is only as wide as its content because the block centres its children instead
 * of stretching them.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Spacings.SM, paddingTop: Spacings.L, paddingHorizontal: Spacings.M },
  badge: {
    position: 'absolute',
    right: -Spacings.S,
    bottom: -Spacings.XS,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE_SIZE / 2,
    backgroundColor: Colors.Supporting.grey100,
  },
});
