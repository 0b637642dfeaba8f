/*
 * Draws the rate table as a box: a title row that can be pressed, the column headings and then the
 * rates of one currency. The threshold becomes a label here and is handed down to the headings,
 * while the products go unfiltered to RateTableRows, which has the currency picked out. The table
 * holds no state and fetches no rates itself.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Divider } from '#/designKit/divider/Divider';
import { GradientViewArrow } from '#/designKit/gradientView/GradientViewArrow';
import { Coordinates } from '#/designKit/gradientView/gradientDirections';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { TimeDepositProductV5 } from '#/domain/deposits/products/types';
import { RateColumnHeadings, useThresholdLabel } from './RateColumnHeadings';
import { RateTableRows } from './RateTableRows';

const CHEVRON_SIZE = 18;

type Props = {
  /**
   * May hold several currencies. While undefined, the box, title and headings are drawn without
   * rows.
   */
  products: readonly TimeDepositProductV5[] | undefined;
  currency: CurrencyCode;
  /**
   * The full amount, not thousands; it only words the last heading and has no effect on which
   * rates are shown.
   */
  threshold?: number;
  /**
   * Runs on a press anywhere in the title row, not just on the chevron.
   */
  onPressRateTable?: () => void;
};

/** The rates of one currency, in a box that points up at the cash reward. */
export function RateTable({ products, currency, threshold, onPressRateTable }: Props) {
  const thresholdLabel = useThresholdLabel(currency, threshold);

  return (
    <GradientViewArrow
      colors={Gradients.Deposit.Td}
      start={Coordinates.left}
      end={Coordinates.right}
      arrowSize={Spacings.L}
      arrowPosition="28%"
      style={styles.box}
    >
      <RateTableHeader largestTicketThresholdLabel={thresholdLabel} onPressChevron={onPressRateTable} />
      <Divider />
      <RateTableRows products={products} currency={currency} />
    </GradientViewArrow>
  );
}

type HeaderProps = { largestTicketThresholdLabel: string; onPressChevron?: () => void };

function RateTableHeader({ largestTicketThresholdLabel, onPressChevron }: HeaderProps) {
  const t = useTranslation();

  // The aria-label joins the title with what a press does, which sighted users gather from the
  // chevron. The headings stay outside the pressable, so touching them does nothing.
  return (
    <>
      <PressableOpacity
        aria-label={`${t('accounts.deposit.td.rateTable.title')}, ${t('accounts.deposit.td.rateTable.open')}`}
        onPress={onPressChevron}
        viewStyle={styles.titleRow}
      >
        <GradientIcon
          iconName="newYearsEve"
          width={Spacings.L}
          height={Spacings.L}
          gradient={Gradients.Deposit.TdRainbow}
        />
        <View style={styles.title}>
          <Text type="Label1BoldGrey700">{t('accounts.deposit.td.rateTable.title')}</Text>
        </View>
        <Icon name="chevronForward" size={CHEVRON_SIZE} color={Colors.Supporting.grey700} />
      </PressableOpacity>
      <RateColumnHeadings thresholdLabel={largestTicketThresholdLabel} />
    </>
  );
}

/**
 * The box has no padding of its own, so the divider can reach both edges; the title row and
 * RateRow bring theirs.
 */
const styles = StyleSheet.create({
  box: { padding: 0, borderRadius: Theme.borderRadius.xl },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingTop: Spacings.M,
    paddingHorizontal: Spacings.M,
  },
  title: { flex: 1 },
});
