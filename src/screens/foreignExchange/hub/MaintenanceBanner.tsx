/*
 * Shows a fixed maintenance notice, with a title beside the error image and a description below.
 * It has no props and no state, so the parent decides when it appears. The title alone has the
 * alert role, and the image is hidden from screen readers.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';

export function MaintenanceBanner() {
  const t = useTranslation();
  return (
    <View style={styles.banner}>
      <View style={styles.title}>
        <Image source={getImage('error')} style={styles.image} aria-hidden />
        <Text type="H4BoldBlack" role="alert">
          {t('accounts.fx.maintenance.banner.title')}
        </Text>
      </View>
      <Text type="Label1LightGrey700">{t('accounts.fx.maintenance.banner.description')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { gap: Spacings.XS, paddingHorizontal: Spacings.XS },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  image: { width: 32, height: 32 },
});
