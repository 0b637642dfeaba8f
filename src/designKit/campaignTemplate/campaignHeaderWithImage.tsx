import type { ComponentType, ReactNode } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import Animated, { type DerivedValue } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { getImage } from '#/designKit/theme/getImage';
import { Theme } from '#/designKit/theme/Theme';
import { usePictureHeight } from './usePictureHeight';

const EDGE_HEIGHT = 24;

export type CampaignImage = {
  /** A name of the app's image set. */
  image: string;
  imageStyle?: StyleProp<ImageStyle>;
  /** Shown on the white edge under the picture. */
  headerChildren?: ReactNode;
};

type Scrolled = { scrollValue: DerivedValue<number> };

/** A picture over the top of a page, which stretches when the page is pulled and shrinks when it scrolls. */
export function CampaignHeader({ image, imageStyle, headerChildren, scrollValue }: CampaignImage & Scrolled) {
  const size = usePictureHeight(scrollValue);

  return (
    <Animated.View style={[styles.header, size]} testID="CampaignHeader">
      <View style={styles.picture}>
        <Image aria-hidden source={getImage(image)} resizeMode="cover" style={[styles.image, imageStyle]} />
      </View>
      <View style={styles.edge}>{headerChildren}</View>
    </Animated.View>
  );
}

/** The header as a component, for scroll views that hand it their offset. Call it outside rendering. */
export function campaignHeaderWithImage(picture: CampaignImage): ComponentType<Scrolled> {
  return (scrolled) => <CampaignHeader {...picture} {...scrolled} />;
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  // A drag that starts on the picture still scrolls the page.
  picture: { flex: 1, backgroundColor: Colors.Primary.white, pointerEvents: 'none' },
  image: { width: '100%', height: '100%' },
  edge: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -1,
    height: EDGE_HEIGHT,
    borderTopLeftRadius: Theme.borderRadius.xl,
    borderTopRightRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
});
