import './texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CryptoLimitIncrementDrawer } from '../../virtualAssets/limit/CryptoLimitIncrementDrawer';
import { MAXIMUM_CRYPTO_LIMIT } from '../../virtualAssets/limit/useCryptoLimit';
import { useExposureLimit } from '../../virtualAssets/limit/useExposureLimit';
import { CryptoLimitBanner } from './CryptoLimitBanner';
import { ProgressBarWithRemainingExposureLimit } from './ProgressBarWithRemainingExposureLimit';

/** Nothing for a customer whose limit is unknown or none. */
export function CryptoLimit() {
  const t = useTranslation();
  const drawer = useIsVisible();
  const { data: limit } = useExposureLimit();
  if (!limit || limit.exposureLimitPreviewUsd.amount <= 0) return null;
  const { amount, currency } = limit.unlockedExposureLimitPreviewUsd;

  return (
    <View style={styles.section}>
      <Card disableShadow>
        <View style={styles.card}>
          <Text type="H4MediumBlack" role="heading">
            {t('investments.explore.va.cryptoLimit.title')}
          </Text>
          <Text type="Label1LightGrey700">
            {t('investments.explore.va.cryptoLimit.description', { amount: amountWithCurrency(amount, currency, 0) })}
          </Text>
          <ProgressBarWithRemainingExposureLimit
            progressBarFilledColor={Colors.Primary.brand}
            investmentRemainingExposureLimit={limit}
          />
        </View>
      </Card>
      {amount < MAXIMUM_CRYPTO_LIMIT && (
        <CryptoLimitBanner investmentRemainingExposureLimit={limit} onPress={drawer.show} />
      )}
      <CryptoLimitIncrementDrawer isVisible={drawer.isVisible} onDismiss={drawer.hide} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Spacings.S, marginHorizontal: Spacings.L },
  card: { gap: Spacings.SM, padding: Spacings.L },
});
