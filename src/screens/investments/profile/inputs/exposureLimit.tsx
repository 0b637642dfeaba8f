/*
 * Explains the customer's virtual-asset limit in a drawer and shows the limit that an answer would
 * lead to. The two parts share texts and styles but no state: the caller opens and closes the
 * drawer, and passes in the figures. The value has three looks, tried in order: a skeleton while
 * loading, a dash when the figures are missing, and otherwise an amount with its percentage.
 */
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import './texts';

/** What the customer's limit for virtual assets is for. */
export function ExposureLimitModal({ isVisible, hide }: { isVisible: boolean; hide: () => void }) {
  const t = useTranslation();
  // Dismissing and the back button both just call hide, so the drawer stays until the caller
  // changes isVisible.
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      onDismiss={hide}
      onBackButtonPress={hide}
      title={t('investments.va.modal.exposureLimit.title')}
      contentContainerStyle={styles.drawer}
    >
      <Text type="BodyLightGrey700">{t('investments.va.modal.exposureLimit.content')}</Text>
    </ScrollViewDrawer>
  );
}

export type ExposureLimitValueProps = {
  /**
   * Outranks the two figures below: when true, they are not read.
   */
  isInputTooHigh: boolean;
  isLoading: boolean;
  /** In US dollars. */
  exposureLimitPreview?: number | null;
  remainingDigitalAssetPercentage?: number | null;
};

/** The limit that an answer would lead to. */
export function ExposureLimitValue({
  isInputTooHigh,
  isLoading,
  exposureLimitPreview,
  remainingDigitalAssetPercentage,
}: ExposureLimitValueProps) {
  if (isLoading) return <RectangleLoadingSkeleton width={150} height={20} />;
  // The limit is only a preview, so one that could not be read holds nobody up.
  const isKnown = isInputTooHigh || (exposureLimitPreview != null && remainingDigitalAssetPercentage != null);
  // Both figures are needed, so one without the other also gives a dash. A figure of 0 is known
  // and is shown as 0.
  if (!isKnown) return <Text type="Label1BoldGrey700">–</Text>;

  const color = isInputTooHigh ? 'Negative' : 'Black';
  // With 15 as the percentage, the amount is followed by " (15%)". An input that is too high shows
  // 0 and "(0%)" in the negative colour, whatever the preview says.
  return (
    <View style={styles.value}>
      <Text type={`Label1Bold${color}`} textAlign="right" hasTabularFigures>
        {amountWithCurrency(isInputTooHigh ? 0 : exposureLimitPreview, 'USD')}
        <Text type={`Label1Light${color}`}>{` (${isInputTooHigh ? 0 : remainingDigitalAssetPercentage}%)`}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  drawer: { paddingHorizontal: Spacings.L, paddingVertical: Spacings.S },
  value: { alignItems: 'flex-end' },
});
