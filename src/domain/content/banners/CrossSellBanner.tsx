import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { formatMessage } from '#/core/texts/formatMessage';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { GroundContext } from '#/designKit/styleThemes/ground';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getTitleFont } from './getTitleFont';
import type { BannerParams } from './MarketingBanner';

const CROSS_SALE_ICON_SIZE = 16;
const CROSS_SALE_IMAGE_REQUEST_SIZE = 400;
const CROSS_SALE_BACKGROUND_REQUEST_WIDTH = 1000;

type Props = {
  backgroundColor?: string;
  backgroundImageUri?: string;
  thumbnailUri?: string;
  title: string;
  titleParam?: BannerParams;
  titleFontType?: string;
  ctaText?: string;
  onPress?: () => void;
};

export function CrossSellBanner({
  backgroundColor = Colors.Supporting.selection,
  backgroundImageUri,
  thumbnailUri,
  title,
  titleParam,
  titleFontType,
  ctaText,
  onPress,
}: Props) {
  const t = useTranslation();
  const font = getTitleFont(titleFontType, 'H4MediumBlack');
  const isOnDark = font.endsWith('White');

  return (
    <GroundContext value="light">
      <PressableOpacity
        testID="CrossSellBanner"
        aria-label={title ? undefined : t('discover.banner.label')}
        inValue={0.8}
        disabled={!onPress}
        onPress={onPress}
        viewStyle={[crossSaleStyles.card, { backgroundColor }]}
      >
        {backgroundImageUri ? (
          <Image
            aria-hidden
            source={{ uri: capContentfulImageWidth(backgroundImageUri, CROSS_SALE_BACKGROUND_REQUEST_WIDTH) }}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
        {thumbnailUri ? (
          <Image
            aria-hidden
            source={{ uri: capContentfulImageWidth(thumbnailUri, CROSS_SALE_IMAGE_REQUEST_SIZE) }}
            resizeMode="contain"
            style={crossSaleStyles.image}
          />
        ) : null}
        <View style={[crossSaleStyles.texts, !thumbnailUri && crossSaleStyles.alone]}>
          <Text type={font}>{formatMessage(title, titleParam)}</Text>
          {ctaText ? (
            <View style={crossSaleStyles.cta}>
              <Text type={isOnDark ? 'Label1MediumWhite' : 'Label1MediumBrand'}>{ctaText}</Text>
              <Icon
                name="chevronForward"
                size={CROSS_SALE_ICON_SIZE}
                color={isOnDark ? Colors.Primary.white : Colors.Primary.brand}
              />
            </View>
          ) : null}
        </View>
      </PressableOpacity>
    </GroundContext>
  );
}

const crossSaleStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 128,
    gap: Spacings.S,
    borderRadius: Theme.borderRadius.xl,
    overflow: 'hidden',
  },
  image: { width: 110 },
  texts: { flex: 1, justifyContent: 'center', gap: Spacings.S, paddingVertical: Spacings.M, paddingRight: Spacings.M },
  alone: { paddingLeft: Spacings.ML },
  cta: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
});
