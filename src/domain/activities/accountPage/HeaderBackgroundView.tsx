import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import type { BackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import { type AvatarProps, SubAccountAvatar } from '#/domain/accounts/avatar/SubAccountAvatar';
import { useAvatar } from '#/domain/accounts/avatar/useAvatar';

type Props = AvatarProps & { backgroundPattern?: BackgroundPatternType; height?: number };

export function HeaderBackgroundView({ height, ...picture }: Props) {
  const { sourceUri } = useAvatar(picture.accountId, picture.avatar);
  if (!height) return null;
  return (
    <View style={[styles.area, { height }]}>
      <SubAccountAvatar {...picture} />
      {sourceUri !== undefined && <View style={styles.shade} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // The figures on it are white, also while a photo is on its way.
  area: { width: '100%', backgroundColor: Colors.Accounts.debit },
  // White figures must be legible on any photo.
  shade: { position: 'absolute', inset: 0, backgroundColor: colorOfOpacity(Colors.Primary.black, 0.6) },
});
