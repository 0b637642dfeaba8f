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
import { newFundPromotionBannerTitleMarkdownRules } from './titleRules';

type CardProps = { denomination: string; maxRate: number; onPress: () => void };

export function NewFundPromotionBannerItem({ item }: { item: CardProps }) {
  return (
    <View style={bannerStyles.frame}>
      <NewFundPromotionBannerCard {...item} />
    </View>
  );
}

function NewFundPromotionBannerCard({ denomination, maxRate, onPress }: CardProps) {
  const t = useTranslation();
  const currency = useCurrencyCode(denomination);

  return (
    <PressableOpacity onPress={onPress} viewStyle={[bannerStyles.card, styles.ground]}>
      <Illustration imageType="rampletLogo" style={bannerStyles.picture} />
      <View style={bannerStyles.texts}>
        <Markdown rules={newFundPromotionBannerTitleMarkdownRules} mergeStyle={false}>
          {t('dashboard.banner.newFund.title', { rate: floatToPercentage(maxRate) })}
        </Markdown>
        <Text type="Label2LightBlack" numberOfLines={2}>
          {t('dashboard.banner.newFund.subtitle', { currency })}
        </Text>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: Colors.Supporting.lightRoyalPurple } });
