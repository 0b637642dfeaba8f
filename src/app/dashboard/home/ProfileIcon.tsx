/*
 * Draws the customer's avatar as the button that opens the drawer, with a badge for unread chat
 * messages. ProfileIcon is the button itself. The light and dark variants put a round backing
 * behind it, white or a gradient, and the dark one also passes its theme on to the avatar.
 */
import { StyleSheet, View } from 'react-native';
import { CountBadge } from '#/components/countBadge/CountBadge';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import type { SurfaceTheme } from '#/designKit/theme/types';
import { MINI_AVATAR_SIZE, ProfileAvatar } from '#/domain/customer/profile/ProfileAvatar';
import { useUnreadChatCount } from '#/screens/contactService/chat/useUnreadChatCount';
import './texts';

/**
 * The avatar's size with one XS of space on either side. It is exported, so a change here also
 * reaches code that lines up with the icon.
 */
export const PROFILE_ICON_SIZE = MINI_AVATAR_SIZE + 2 * Spacings.XS;

export function ProfileIcon({ theme = 'light' }: { theme?: SurfaceTheme }) {
  const t = useTranslation();
  const unreadChatCount = useUnreadChatCount();

  // The badge's layer covers the whole button, so it lets touches through to it. It is hidden from
  // screen readers because the button's label already tells the count.
  return (
    <View>
      <PressableOpacity
        aria-label={
          unreadChatCount ? t('dashboard.openMenu.unread', { count: unreadChatCount }) : t('dashboard.openMenu')
        }
        onPress={NavigationService.openDrawer}
        testID="lbl_profile"
      >
        <ProfileAvatar miniMode theme={theme} />
      </PressableOpacity>
      {unreadChatCount ? (
        <View aria-hidden style={styles.badge}>
          <CountBadge count={unreadChatCount} size="S" style={styles.badgeColor} />
        </View>
      ) : null}
    </View>
  );
}

export function LightProfileIcon() {
  return (
    <View style={[styles.backing, styles.light]}>
      <ProfileIcon />
    </View>
  );
}

export function DarkProfileIcon() {
  return (
    <SafeLinearGradient colors={Gradients.KivPlus.Fill} style={styles.backing}>
      <ProfileIcon theme="dark" />
    </SafeLinearGradient>
  );
}

/**
 * Half the width as the radius makes the backing a full circle, so width, height and radius must
 * change together.
 */
const styles = StyleSheet.create({
  badge: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  badgeColor: { backgroundColor: Colors.State.negative },
  // Lies over the start of the KivPlus pill.
  backing: {
    zIndex: 1,
    width: PROFILE_ICON_SIZE,
    height: PROFILE_ICON_SIZE,
    borderRadius: PROFILE_ICON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  light: { backgroundColor: Colors.Primary.white },
});
