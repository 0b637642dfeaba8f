/*
 * Shows a pressable banner that advertises the new-fund rate for one currency. The outer component
 * adds the frame and hands its `item` on to the card, which formats the rate, looks up the
 * currency and picks the normal or the low layout.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Text } from '#/designKit/text/Text';
import { useCurrencyCode } from '#/domain/accounts/data/currencyTexts';
import { bannerStyles } from './bannerStyles';
import { lowBannerTitleMarkdownRules, newFundPromotionBannerTitleMarkdownRules } from './titleRules';

type CardProps = {
  denomination: string;
  /**
   * The raw number; `floatToPercentage` formats it for the title.
   */
  maxRate: number;
  /** For a place with the height of a row. */
  isLow?: boolean;
  onPress: () => void;
};

/**
 * Takes all its values in a single `item`, the shape in which a React Native list passes an entry
 * to its renderer.
 */
export function NewFundPromotionBannerItem({ item }: { item: CardProps }) {
  return (
    <View style={bannerStyles.frame}>
      <NewFundPromotionBannerCard {...item} />
    </View>
  );
}

function NewFundPromotionBannerCard({ denomination, maxRate, isLow, onPress }: CardProps) {
  const t = useTranslation();
  const currency = useCurrencyCode(denomination);

  // Later styles win in React Native, so `styles.low` must stay last for its height of 34 to
  // replace any height set by the card. The low layout also needs the smaller picture, its own
  // title rules and a subtitle of one line instead of two.
  return (
    <PressableOpacity onPress={onPress} viewStyle={[bannerStyles.card, styles.ground, isLow && styles.low]}>
      <Illustration imageType="rampletLogo" style={isLow ? styles.lowPicture : bannerStyles.picture} />
      <View style={bannerStyles.texts}>
        <Markdown
          rules={isLow ? lowBannerTitleMarkdownRules : newFundPromotionBannerTitleMarkdownRules}
          mergeStyle={false}
        >
          {t('dashboard.banner.newFund.title', { rate: floatToPercentage(maxRate) })}
        </Markdown>
        <Text type={isLow ? 'Label3LightBlack' : 'Label2LightBlack'} numberOfLines={isLow ? 1 : 2}>
          {t('dashboard.banner.newFund.subtitle', { currency })}
        </Text>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.Supporting.lightRoyalPurple },
  low: { height: 34 },
  lowPicture: { width: 24, height: 24 },
});
