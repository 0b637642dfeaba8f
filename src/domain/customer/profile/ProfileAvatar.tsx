/*
 * Draws a round gradient disc with the customer's initial, or a user icon when there is no name,
 * and a badge for unread chats on top. The nickname comes from the Redux state, so the avatar
 * redraws when it changes; theme, size and count come from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { CountBadge } from '#/components/countBadge/CountBadge';
import { useTypedSelector } from '#/core/state/hooks';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import type { SurfaceTheme } from '#/designKit/theme/types';

export const MINI_AVATAR_SIZE = 32;
const AVATAR_SIZE = 56;

/**
 * Without `unreadChatCount`, or with 0, no badge is drawn.
 */
type Props = { theme?: SurfaceTheme; unreadChatCount?: number; miniMode?: boolean };

/** The first letter of the name by which we greet the customer. */
export function ProfileAvatar({ theme = 'light', unreadChatCount, miniMode }: Props) {
  const nickname = useTypedSelector((state) => state.customer.nickname);
  // Destructuring a string takes its first whole code point, so an emoji is not cut in half as
  // `nickname[0]` would do. ' henry' gives 'h', shown as 'H'; null, an empty name or blanks give
  // undefined, and the icon appears.
  const [initial] = nickname?.trim() ?? '';
  // The radius and the icon are half of this: 16 for the small disc of 32, 28 for the large one of
  // 56.
  const size = miniMode ? MINI_AVATAR_SIZE : AVATAR_SIZE;
  const isDark = theme === 'dark';

  return (
    <View>
      <SafeLinearGradient
        aria-hidden
        colors={isDark ? Gradients.KivPlus.Stroke : Gradients.Main.BrandDebit}
        useAngle
        angle={135}
        style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}
      >
        {initial ? (
          <Text type={`${miniMode ? 'Label1' : 'H2'}Bold${isDark ? 'Black' : 'White'}`}>{initial.toUpperCase()}</Text>
        ) : (
          <Icon name="user" size={size / 2} color={isDark ? Colors.Primary.black : Colors.Primary.white} />
        )}
      </SafeLinearGradient>
      {unreadChatCount ? <CountBadge count={unreadChatCount} size={miniMode ? 'S' : 'L'} style={styles.badge} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  // The usual colour would vanish on the disc.
  badge: { backgroundColor: Colors.State.negative },
});
