/*
 * Draws the pressable time deposit card on a gradient: a picture, a title with the top rate, a
 * one-line subtitle with the currency, and a chevron. The caller supplies the denomination, the
 * rate and the press handler, so the component neither picks the offer nor navigates. The rate
 * passes through a percentage formatter into the title text, whose double asterisks the Markdown
 * rules then style.
 */
import { View } from 'react-native';
import { CardPattern } from '#/components/gradientShapes/CardPattern';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Icon } from '#/designKit/icon/Icon';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { useCurrencyCode } from '#/domain/accounts/data/currencyTexts';
import { bannerStyles } from '#/domain/deposits/newFunds/bannerStyles';
import { casaTimeDepositTitleMarkdownRules } from '#/domain/deposits/newFunds/titleRules';
import './texts';

/**
 * The rate is a fraction, not a percentage: 0.035 stands for 3.5 percent a year.
 */
type Props = { denomination: string; maxTimeDepositRate: number; onPress: () => void };

export function TimeDepositPromotionBanner({ denomination, maxTimeDepositRate, onPress }: Props) {
  const t = useTranslation();
  // The subtitle shows this text for the currency, not the raw denomination from the props.
  const currency = useCurrencyCode(denomination);

  // The title template has no percent sign of its own, so the sign has to come with the formatted
  // rate.
  return (
    <PressableOpacity onPress={onPress} inValue={0.8} testID="TimeDepositPromotionBanner">
      <SafeLinearGradient colors={Gradients.Deposit.TdNewFund} useAngle angle={120} style={bannerStyles.card}>
        <CardPattern />
        <Illustration imageType="timeDepositBanner" style={bannerStyles.picture} />
        <View style={bannerStyles.texts}>
          <Markdown rules={casaTimeDepositTitleMarkdownRules} mergeStyle={false}>
            {t('dashboard.banner.timeDeposit.title', { rate: floatToPercentage(maxTimeDepositRate) })}
          </Markdown>
          <Text type="Label2LightWhite" numberOfLines={1}>
            {t('dashboard.banner.timeDeposit.subtitle', { currency })}
          </Text>
        </View>
        <Icon name="chevronForward" size={16} color={Colors.Primary.white} />
      </SafeLinearGradient>
    </PressableOpacity>
  );
}
