/*
 * Stretches an avatar picture over the full width of its parent at the height given.
 */
import { StyleSheet, View } from 'react-native';
import type { BackgroundPatternType } from '#/screens/accounts/goals/avatar/patterns';
import { type AvatarProps, SubAccountAvatar } from '#/screens/accounts/goals/avatar/SubAccountAvatar';

type Props = AvatarProps & { backgroundPattern?: BackgroundPatternType; height?: number };

export function HeaderBackgroundView({ height, ...picture }: Props) {
  // Covers a missing height and 0 alike: there is no area to draw in then.
  if (!height) return null;
  return (
    <View style={[styles.area, { height }]}>
      <SubAccountAvatar {...picture} />
    </View>
  );
}

const styles = StyleSheet.create({ area: { width: '100%' } });
