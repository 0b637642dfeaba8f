/*
 * Shows a round picture whose address is made from a template and an image id, with an icon in its
 * place when there is no id or the picture fails to load. The only state is the address that
 * failed; whether to show the picture is worked out from it on each render.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { iconSizes, logoContainerSizes } from '#/designKit/iconSizes/iconSizes';

/**
 * The logo containers come in two sizes below the usual icon sizes, so those two get their icon
 * size here.
 */
const logoIconSizes = { XXXSM: 12, XXSM: 14, ...iconSizes };

export type DynamicLogoProps = {
  /** An address with "{imageId}" in it. */
  urlTemplate: string;
  imageId?: string | null;
  fallbackIconName: KivIconName;
  size?: keyof typeof logoContainerSizes;
  fallbackIconBackgroundColor?: string;
};

/** A picture from the bank's content host, or an icon where there is none. */
export function DynamicLogo({
  urlTemplate,
  imageId,
  fallbackIconName,
  size = 'SM',
  fallbackIconBackgroundColor = Colors.Primary.white,
}: DynamicLogoProps) {
  // Keeps the failed address rather than a flag: when a reused row gets another `imageId`, the
  // addresses differ and the new picture is tried. The same address is not tried again while the
  // component stays mounted.
  const [failedUrl, setFailedUrl] = useState<string>();
  // Encoding keeps a slash or question mark in the id from changing the path. It also turns "$"
  // into "%24", which `replace` would otherwise read as the start of a special pattern.
  const url = imageId ? urlTemplate.replace('{imageId}', encodeURIComponent(imageId)) : undefined;
  const diameter = logoContainerSizes[size];
  const hasPicture = url !== undefined && url !== failedUrl;

  return (
    <View
      aria-hidden
      style={[
        styles.circle,
        { width: diameter, height: diameter },
        { backgroundColor: hasPicture ? Colors.Primary.white : fallbackIconBackgroundColor },
      ]}
    >
      {hasPicture ? (
        <Image source={{ uri: url }} style={styles.picture} resizeMode="cover" onError={() => setFailedUrl(url)} />
      ) : (
        <Icon name={fallbackIconName} size={logoIconSizes[size]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    borderRadius: 99,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
});
