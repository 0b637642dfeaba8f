/*
 * Shows the bank's name and its two depository numbers in a drawer, each with a button to copy it.
 * The caller holds the drawer's visibility, and both the main button and dismissing it call the
 * same `hide`.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { CopyButton } from '#/components/copyButton/CopyButton';
import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/** The bank's own numbers at the two depositories. */
const PARTICIPANT_NUMBERS = { hk: 'B02187', us: 'DTC 8741' };

/**
 * A component of its own because `useCopyToClipboard` is a hook tied to one value, and hooks must
 * not be called inside the `map` below. The field's title goes into the button's label, so that a
 * screen reader can tell the copy buttons apart.
 */
function CopyableDetail({ title, value }: { title: string; value: string }) {
  const t = useTranslation();
  const copy = useCopyToClipboard(value);

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text type="Label2LightGrey700">{title}</Text>
        <Text type="BodyMediumBlack">{value}</Text>
      </View>
      <CopyButton
        aria-label={t('investments.stockTransferFlow.destinationBroker.copy', { field: title })}
        onPress={copy}
      />
    </View>
  );
}

/** What the receiving broker may want to know of this bank. */
export function DestinationBrokerModal({ drawer }: { drawer: Visibility }) {
  const t = useTranslation();
  // The name is a text and can differ by language; the numbers are constants, the same in both.
  // The titles also serve as React keys, so no two may be alike in any language.
  const details = [
    {
      title: t('investments.stockTransferFlow.destinationBroker.name'),
      value: t('investments.stockTransferFlow.destinationBroker.name.value'),
    },
    { title: t('investments.stockTransferFlow.destinationBroker.hk'), value: PARTICIPANT_NUMBERS.hk },
    { title: t('investments.stockTransferFlow.destinationBroker.us'), value: PARTICIPANT_NUMBERS.us },
  ];

  return (
    <ScrollViewDrawer
      title={t('investments.stockTransferFlow.destinationBroker.title')}
      isVisible={drawer.isVisible}
      onDismiss={drawer.hide}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: drawer.hide }}
    >
      <View style={styles.rows}>
        <Text type="BodyLightGrey700">{t('investments.stockTransferFlow.destinationBroker.description')}</Text>
        {details.map(({ title, value }) => (
          <CopyableDetail key={title} title={title} value={value} />
        ))}
      </View>
    </ScrollViewDrawer>
  );
}

/**
 * `texts` takes the free width, which lines the copy buttons up at the end of the rows.
 */
const styles = StyleSheet.create({
  rows: { gap: Spacings.M, marginHorizontal: Spacings.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  texts: { flex: 1 },
});
