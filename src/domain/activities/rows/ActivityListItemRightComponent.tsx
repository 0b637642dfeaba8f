import type { ReactNode } from 'react';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Sign } from '#/components/amount/Amount';
import { AmountWithDenomination } from '#/components/amount/AmountWithDenomination';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { ActivityListContext } from '../list/ActivityListContext';
import type { RowPill } from '../records/eligibility';

const NARROW_SCREEN = 360;

export type RightProps = {
  /** Signed. */
  amount?: number;
  /** A currency, a reward unit, or a unit's name. */
  currency?: string;
  /** The amount in other terms, hidden with it. */
  subTitle?: ReactNode;
  showAmountSign?: Sign;
  showAmountColor?: boolean;
  isDisabled?: boolean;
  pill?: RowPill;
  status?: string;
  amountFormatter?: (amount: number) => string;
  forcedDecimalPlaces?: number;
  customAmountComponent?: ReactNode;
};

export function ActivityListItemRightComponent({
  subTitle,
  status,
  pill,
  customAmountComponent,
  ...amount
}: RightProps) {
  const { areAmountsHidden, isInCard } = use(ActivityListContext);
  const { width } = useDimensions();
  const isNarrow = width < NARROW_SCREEN;

  return (
    <View style={styles.column}>
      {customAmountComponent ?? <RowAmount {...amount} />}
      {subTitle && !areAmountsHidden ? (
        <View
          style={[
            styles.subTitle,
            isInCard && styles.inCard,
            isNarrow && (isInCard ? styles.narrowInCard : styles.narrow),
          ]}
        >
          {typeof subTitle === 'string' ? <Note text={subTitle} /> : subTitle}
        </View>
      ) : null}
      <Note text={status} />
      {pill && <Pill text={pill.text} type={pill.type} containerStyle={styles.pill} />}
    </View>
  );
}

function RowAmount({ amount, currency, showAmountSign = 'all', showAmountColor = true, ...format }: RightProps) {
  const { areAmountsHidden } = use(ActivityListContext);
  const { width } = useDimensions();
  if (!currency || typeof amount !== 'number' || Number.isNaN(amount)) return null;

  return (
    <AmountWithDenomination
      {...format}
      amount={areAmountsHidden ? HIDDEN_AMOUNT : amount}
      denomination={currency}
      signType={showAmountSign}
      showColor={showAmountColor}
      fontSize="s"
      fontType={width < NARROW_SCREEN ? 'Label1BoldBlack' : undefined}
      currencyFontType="Label2LightGrey700"
    />
  );
}

function Note({ text }: { text: string | undefined }) {
  return text ? (
    <Text type="Label2LightGrey700" textAlign="right">
      {text}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  // A second line reaches into the row's padding, so that the row stays as high as its skeleton.
  column: { alignItems: 'flex-end', marginVertical: -Spacings.XS },
  subTitle: { alignItems: 'flex-end' },
  // Leave the title and a day of last year room beside a line of shares and their price.
  inCard: { maxWidth: 140 },
  narrow: { maxWidth: 128 },
  narrowInCard: { maxWidth: 96 },
  pill: { alignSelf: 'flex-end', marginTop: 1 },
});
