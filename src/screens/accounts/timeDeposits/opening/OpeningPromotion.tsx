/*
 * Shows one of two banners under the opening form. The Zephyr banner is plain and cannot be
 * pressed; the cash banner names the best rate among the given products and opens the rates
 * through onPressRates.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Theme } from '#/designKit/theme/Theme';
import type { TimeDepositProductV5 } from '#/domain/deposits/products/types';
import { getHighestTDBestRate } from '../rates/getHighestTDBestRate';
import { TimeDepositBanner } from '../rates/TimeDepositBanner';

type Props = { products: readonly TimeDepositProductV5[]; isZephyr: boolean; onPressRates: () => void };

/** The strip under the choices. For cash it names the best rate and leads to all of them. */
export function OpeningPromotion({ products, isZephyr, onPressRates }: Props) {
  const t = useTranslation();
  const best = getHighestTDBestRate(0, products);

  // Without a best rate there is no figure to put in the cash banner, so the Zephyr one takes its
  // place even when cash is chosen.
  if (isZephyr || !best) {
    return (
      <View style={styles.corners}>
        <TimeDepositBanner isZephyr iconName="travel" label={t('accounts.timeDeposit.opening.banner.zephyr')} />
      </View>
    );
  }
  return (
    <PressableOpacity onPress={onPressRates} viewStyle={styles.corners}>
      <TimeDepositBanner
        label={t('accounts.timeDeposit.opening.banner.cash', { rate: floatToPercentage(best.totalRate) })}
      />
    </PressableOpacity>
  );
}

/**
 * Hiding the overflow is what cuts the banner to the rounded corners of its wrapper.
 */
const styles = StyleSheet.create({ corners: { borderRadius: Theme.borderRadius.l, overflow: 'hidden' } });
