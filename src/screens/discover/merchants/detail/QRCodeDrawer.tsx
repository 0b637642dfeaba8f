/*
 * Shows a QR code in a drawer, under a heading and a short instruction, with a skeleton over it
 * until the picture has loaded. All props but the source go on to KRVDrawer, and its title also
 * serves as the picture's label for screen readers.
 */
import '../texts';
import { useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { KRVDrawer, type KRVDrawerProps } from '#/designKit/drawer/KRVDrawer';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';

const BOX_SIZE = 240;
/**
 * Centred in the box of 240, the code keeps (240 - 200) / 2 = 20 free on each side.
 */
const CODE_SIZE = 200;

/** An offer's code, to have scanned. */
export function QRCodeDrawer({ source, ...drawer }: KRVDrawerProps & { source?: ImageSourcePropType }) {
  const t = useTranslation();
  // Goes from true to false once and is not set back when the source changes. A caller that shows
  // another code must therefore mount the drawer anew, for example with a key.
  const [isLoading, setIsLoading] = useState(true);
  // The picture is mounted beneath the skeleton from the start, because onLoad could not fire
  // otherwise.
  return (
    <KRVDrawer {...drawer}>
      <ScrollView tabIndex={0} alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Text type="H4BoldBlack" role="heading" textAlign="center">
          {t('discover.merchants.qrDrawer.title')}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center">
          {t('discover.merchants.qrDrawer.description')}
        </Text>
        <View style={styles.box}>
          {source && (
            <Image
              source={source}
              accessible
              role="img"
              aria-label={drawer.title}
              onLoad={() => setIsLoading(false)}
              style={styles.code}
            />
          )}
          {isLoading && (
            <RectangleLoadingSkeleton width={BOX_SIZE} height={BOX_SIZE} containerStyle={StyleSheet.absoluteFill} />
          )}
        </View>
      </ScrollView>
    </KRVDrawer>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.S, padding: Spacings.L, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: BOX_SIZE,
    height: BOX_SIZE,
    marginTop: Spacings.M,
  },
  code: { width: CODE_SIZE, height: CODE_SIZE },
});
