/*
 * Shows a pressable banner with a picture, a title and a short description that leads to the
 * crypto ETF screen. The market it is given is passed on as the route parameter, so that screen
 * opens on the same market.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useImages } from '#/designKit/theme/useImages';

/**
 * Fixes the space of the picture in the row. When images is undefined the picture has no source,
 * yet the words beside it do not shift once it arrives.
 */
const PICTURE_SIZE = 56;

export function CryptoEtfBanner({ exchangeCountryCode }: { exchangeCountryCode: InvestmentExchangeCountryCode }) {
  const t = useTranslation();
  const images = useImages();
  return (
    <Card
      disableShadow
      onPress={() =>
        NavigationService.navigateWithParams(Routes.InvestmentsCryptoETFHighlight, { exchangeCountryCode })
      }
    >
      <View style={styles.row}>
        <Image
          aria-hidden
          source={images?.getImage('investCryptoEtfPage')}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={styles.words}>
          <Text type="H4MediumBlack">{t('investments.cryptoEtf.title')}</Text>
          <Text type="Label1LightGrey700">{t('investments.cryptoEtf.banner.description')}</Text>
        </View>
        <Icon name="chevronForward" size={20} />
      </View>
    </Card>
  );
}

/**
 * The words take the width left between picture and chevron. Without flex: 1 a long description
 * could push the chevron out of the row instead of wrapping.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, padding: Spacings.M },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  words: { flex: 1 },
});
