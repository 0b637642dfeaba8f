/*
 * Draws a card for a group of posts, with the headings at the bottom on a shade and the cover
 * picture behind them. The width is worked out from the screen. The height comes from the content
 * box, because the picture is laid out absolutely and adds none.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CampaignImage } from './CampaignImage';

/**
 * Leaves one L spacing free on either side of the card.
 */
export const getCardWidth = (screenWidth: number) => screenWidth - 2 * Spacings.L;

const CONTENT_HEIGHT = 250;
/**
 * From nothing to 35% black, which keeps the white words readable on a bright picture.
 */
const SHADE = [Colors.Primary.transparent, colorOfOpacity(Colors.Primary.black, 0.35)];

export type GroupedFeaturedPostThumbnail = {
  id: string;
  slug: string;
  headerTitle: string;
  headerSubtitle: string;
  /**
   * Without an address, or with an empty one, the card shows its words with no picture behind
   * them.
   */
  coverImageUrl?: string;
};

type Props = { item: GroupedFeaturedPostThumbnail; onPress: () => void };

/** A group of posts, over the full width. */
export function GroupedFeaturedThumb({ item, onPress }: Props) {
  const { width } = useDimensions();
  return (
    <View style={{ width: getCardWidth(width) }}>
      <Card fullWidth onPress={onPress}>
        {item.coverImageUrl ? (
          <CampaignImage source={{ uri: item.coverImageUrl }} style={StyleSheet.absoluteFill} />
        ) : null}
        <View style={styles.content}>
          <SafeLinearGradient colors={SHADE} style={styles.words}>
            <Text type="H1MediumWhite" allowFontScaling={false}>
              {item.headerTitle}
            </Text>
            {item.headerSubtitle.trim() ? (
              <Text type="H1MediumWhite" allowFontScaling={false}>
                {item.headerSubtitle}
              </Text>
            ) : null}
          </SafeLinearGradient>
        </View>
      </Card>
    </View>
  );
}

/**
 * `paddingTop` overrides `padding` on that one side.
 */
const styles = StyleSheet.create({
  content: { height: CONTENT_HEIGHT, justifyContent: 'flex-end' },
  words: { padding: Spacings.L, paddingTop: Spacings.XL },
});
