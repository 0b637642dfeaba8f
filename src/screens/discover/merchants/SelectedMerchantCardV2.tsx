/*
 * Draws a merchant as a pressable card: cover picture, thin gradient line, overlapping logo, then
 * the title and the first offers. The size picks both the outer width and one set of styles from
 * allStyles, which is laid over the common ones. Each offer is handed to MerchantOfferType, and
 * the whole card has one press handler.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { GRADIENT_COLORS_MAP } from '#/designKit/gradientView/gradientNames';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { MerchantLogo } from '#/domain/content/posts/MerchantLogo';
import { CampaignImage } from '../thumbs/CampaignImage';
import { MerchantOfferType } from './MerchantOfferType';
import type { OfferSummary } from './offers';
import { CARD_WIDTH_LOADING } from './SelectedMerchantLoadingCard';

const LOGO_SIZE = 40;
const MAX_OFFERS = 2;

/**
 * Leaves Spacings.L free on both sides, so a screen of 390 gives 390 - 2 * Spacings.L.
 */
export const getCardWidthLG = (screenWidth: number) => screenWidth - 2 * Spacings.L;

type Props = {
  size: 'MD' | 'LG';
  id?: string | null;
  /** The name in the list. */
  title: string;
  /** The name of the merchant behind it, or nothing. */
  merchantName: string;
  /**
   * An empty uri means no logo: the logo is left out and the text gets its top padding back.
   */
  merchantLogo: { uri: string };
  merchantCoverImage: { uri: string };
  /**
   * At most the first MAX_OFFERS are drawn, in the given order. An offer with an empty id takes
   * its index as key.
   */
  carouselOffers: readonly OfferSummary[];
  onPressTouchable: () => void;
};

export function SelectedMerchantCardV2({
  size,
  id,
  title,
  merchantName,
  merchantLogo,
  merchantCoverImage,
  carouselOffers,
  onPressTouchable,
}: Props) {
  const { width: screenWidth } = useDimensions();
  const style = allStyles[size];
  // Only a large card follows the screen. A medium one shares its width with the loading card, so
  // the row does not shift when the merchants arrive.
  const width = size === 'LG' ? getCardWidthLG(screenWidth) : CARD_WIDTH_LOADING;
  // The merchant's name is shown only where it adds something: equal to the title, or empty, it
  // gives no second line.
  const subtitle = merchantName === title ? '' : merchantName;

  return (
    <View style={{ width, flexGrow: 1 }}>
      <Card fullHeight onPress={onPressTouchable} testID={id ? `SelectedMerchantCard-${id}` : undefined}>
        <View style={[styles.cover, style.cover]}>
          <CampaignImage source={merchantCoverImage} style={StyleSheet.absoluteFill} />
        </View>
        <SafeLinearGradient colors={GRADIENT_COLORS_MAP.S4BlueGreen} end={{ x: 1, y: 0 }} style={styles.divider} />
        {merchantLogo.uri ? (
          <MerchantLogo source={merchantLogo} size={LOGO_SIZE} containerStyle={[styles.logo, style.logo]} />
        ) : null}
        <View style={[styles.content, merchantLogo.uri ? styles.besideLogo : undefined]}>
          <View style={styles.title}>
            <Text type="H4MediumBlack" numberOfLines={2}>
              {title}
            </Text>
          </View>
          {subtitle ? (
            <Text type="Label2LightGrey700" numberOfLines={1}>
              {subtitle}
            </Text>
          ) : null}
          <View style={style.offers}>
            {carouselOffers.slice(0, MAX_OFFERS).map((offer, index) => (
              <MerchantOfferType key={offer.id || index} icon={offer.iconName} title={offer.title} />
            ))}
          </View>
        </View>
      </Card>
    </View>
  );
}

const allStyles = {
  MD: StyleSheet.create({ cover: { height: 100 }, logo: { right: Spacings.M }, offers: { marginHorizontal: -3 } }),
  LG: StyleSheet.create({ cover: { height: 148 }, logo: { right: 26 }, offers: {} }),
};

/**
 * The logo's marginTop of -20 is half of LOGO_SIZE, so its upper half lies over the line and the
 * cover. Its lower half still takes up 20 of height, which is why besideLogo drops the content's
 * top padding.
 */
const styles = StyleSheet.create({
  cover: { overflow: 'hidden', backgroundColor: Colors.Supporting.selection },
  divider: { height: 4 },
  logo: { alignSelf: 'flex-end', marginTop: -20 },
  content: { paddingHorizontal: Spacings.M, paddingTop: Spacings.M, paddingBottom: Spacings.M },
  besideLogo: { paddingTop: 0 },
  title: { marginTop: -6, marginBottom: 5 },
});
