/*
 * Warns on the buy screen when an order is larger than the limit leaves, in two parts that are
 * placed separately. The strip states what can still be bought and offers to raise the limit; the
 * hint leads to the explanation of how the limit is worked out. Both read the same query and apply
 * the same comparison, so they appear and vanish together, and a change to the condition has to be
 * made in both.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { CryptoLimitIncrementDrawer } from './CryptoLimitIncrementDrawer';
import { ExposureLimitExplanationDrawer } from './ExposureLimitExplanationDrawer';
import { HintIncreaseCryptoLimitBox } from './HintIncreaseCryptoLimitBox';
import { useCryptoLimit } from './useCryptoLimit';
import { useExposureLimit } from './useExposureLimit';

/** Over the footer while an order is more than the limit leaves. */
export function ExposureLimitStrip({ amount }: { amount: number }) {
  const t = useTranslation();
  const drawer = useIsVisible();
  const { data: limit } = useExposureLimit();
  const { maximumCryptoLimit, defaultTargetCryptoLimit } = useCryptoLimit(limit);
  // The amount is compared as a bare number with a dollar figure, so callers must pass dollars. An
  // order that uses up the limit exactly is allowed: with 500 left, 500 shows nothing and 501
  // shows the strip. While no limit is loaded there is no warning.
  if (!limit || amount <= limit.remainingExposureLimitUsd.amount) return null;

  // Formatted without the 0 that other calls pass for the decimals, since what is left need not be
  // a whole amount.
  const left = amountWithCurrency(limit.remainingExposureLimitUsd.amount, limit.remainingExposureLimitUsd.currency);
  // The button needs headroom: someone whose limit is already at the maximum sees the warning
  // alone. The drawer is a child of the strip, so once a raised limit covers the order, both go.
  return (
    <View style={styles.strip}>
      <View style={styles.text}>
        <Text type="Label1MediumWhite" role="alert">
          {t('investments.va.exposureLimit.exceeded', { amount: left })}
        </Text>
      </View>
      {maximumCryptoLimit > defaultTargetCryptoLimit && (
        <Button type="secondary" size="SM" label={t('investments.va.exposureLimit.raise')} onPress={drawer.show} />
      )}
      <CryptoLimitIncrementDrawer isVisible={drawer.isVisible} onDismiss={drawer.hide} />
    </View>
  );
}

/** Beside the strip: what the limit rests on, and how to change that. */
export function ExposureLimitHint({ amount }: { amount: number }) {
  // Visibility is kept apart from the strip's drawer, so either can open without the other.
  const explanation = useIsVisible();
  const { data: limit } = useExposureLimit();
  // Must stay after the hooks, as React needs them to run in the same order on each render.
  if (!limit || amount <= limit.remainingExposureLimitUsd.amount) return null;
  // The buy screen is given as the origin, so that a customer who changes an answer is led back to
  // the order.
  return (
    <>
      <HintIncreaseCryptoLimitBox onPressLearnMore={explanation.show} />
      <ExposureLimitExplanationDrawer
        isVisible={explanation.isVisible}
        onDismiss={explanation.hide}
        originRoute={Routes.InvestmentsVABuyScreen}
      />
    </>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.L,
    borderTopLeftRadius: Theme.borderRadius.xl,
    borderTopRightRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.State.negative,
  },
  text: { flex: 1 },
});
