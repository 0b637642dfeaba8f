/*
 * Draws a pressable post card with a picture, a thin gradient line and a title of up to three
 * lines, and a skeleton for the time before. The card's height follows from its width and title,
 * while the skeleton's is fixed.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { GRADIENT_COLORS_MAP } from '#/designKit/gradientView/gradientNames';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { CampaignImage } from './CampaignImage';

/**
 * Width over height: a picture 342 wide becomes 180 high.
 */
const ASPECT_RATIO = 1.9;
/**
 * A minimum only, so a title that needs more room still makes the card grow.
 */
const TITLE_MIN_HEIGHT = 96;

type Props = { backgroundImage: { uri: string }; title: string; postId: string; onPressTouchable: () => void };

/** A post in a list. It fills the width that it is given. */
export function FeaturedThumb({ backgroundImage, title, postId, onPressTouchable }: Props) {
  return (
    <Card fullWidth onPress={onPressTouchable} testID={`FeaturedThumb-${postId}`}>
      <View style={styles.picture}>
        <CampaignImage source={backgroundImage} style={StyleSheet.absoluteFill} />
      </View>
      <SafeLinearGradient colors={GRADIENT_COLORS_MAP.S4BlueGreen} end={{ x: 1, y: 0 }} style={styles.divider} />
      <View style={styles.title}>
        <Text type="H4MediumBlack" numberOfLines={3}>
          {title}
        </Text>
      </View>
    </Card>
  );
}

export const FeaturedThumbLoading = () => (
  <View style={styles.loading}>
    <RectangleLoadingSkeleton width="100%" height="100%" borderRadius="xl" />
  </View>
);

/**
 * The image is laid out absolutely, so `picture` must bring its own size. Its colour shows where
 * no image is drawn.
 */
const styles = StyleSheet.create({
  picture: { aspectRatio: ASPECT_RATIO, backgroundColor: Colors.Supporting.selection },
  divider: { height: 3 },
  title: { minHeight: TITLE_MIN_HEIGHT, justifyContent: 'center', padding: Spacings.M },
  loading: { width: '100%', height: 238 },
});
