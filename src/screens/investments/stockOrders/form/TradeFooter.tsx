/*
 * Draws the foot of the order form: whatever children it is given, a button that shows how long
 * the order stands, and the estimated cost or proceeds. Figures and dates come in as props, and
 * its one piece of state is whether the date drawer is open. Button and drawer share the same
 * `gtd` object, so a choice made in the drawer shows up in the button's label.
 */
import './texts';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { amountWithCurrency } from '#/components/numbers/money';
import { SpokenResult } from '#/components/spokenValue/SpokenResult';
import { InvestmentOrderTerm } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { GTDDatePickerDrawer } from './GTDDatePickerDrawer';
import type { useGTDOrder } from './useGTDOrder';
import type { StockOrderMarket } from './useStockOrderMethodInput';

type Money = { amount: number; currency: string };

type Props = Pick<StockOrderMarket, 'orderDirection'> & {
  /** What the customer has entered. */
  entry: string;
  /**
   * Undefined as long as there is nothing to show; the field then has a dash for its value.
   */
  estimate?: Money;
  isEstimating: boolean;
  gtd: ReturnType<typeof useGTDOrder>;
  children?: ReactNode;
};

/** Above the review button: what the order comes to, and how long a limit order stands. */
export function TradeFooter({ orderDirection, entry, estimate, isEstimating, gtd, children }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const [isDrawerVisible, setIsDrawerVisible] = useState(false);
  const { selectedTimeInForceMethod: method, selectedTimeInForceDate: date } = gtd;
  // A date is named only for a Gtd order that has one; otherwise the method's own title is used.
  // Without a selected method, as with a market order, the label is undefined and the button is
  // not drawn.
  const label =
    method?.key === InvestmentOrderTerm.Gtd && date
      ? t('investments.order.label.timeInForce.until', { date: dates.getLocalisedFormat('dayMonth', date) })
      : method?.title;

  // The direction is the last part of the text key, so `texts.ts` needs an entry for each
  // direction.
  const costTitle = t(`investments.order.estimatedCost.${orderDirection}`);
  const cost = estimate && amountWithCurrency(estimate.amount, estimate.currency);

  // While a new estimate is on its way, a skeleton hides the previous cost and nothing is passed
  // on to be spoken, so an outdated figure is neither read nor heard.
  return (
    <View style={styles.footer}>
      {children}
      {label && (
        <View style={styles.pillRow}>
          <Button type="secondary" size="SM" label={label} onPress={() => setIsDrawerVisible(true)} />
        </View>
      )}
      <KeyValueField
        keyTitle={costTitle}
        value={isEstimating ? <RectangleLoadingSkeleton width={90} height={14} borderRadius="m" /> : (cost ?? '–')}
      />
      <SpokenResult entry={entry}>{cost && !isEstimating ? `${costTitle} ${cost}` : undefined}</SpokenResult>
      <GTDDatePickerDrawer gtd={gtd} isVisible={isDrawerVisible} onDismiss={() => setIsDrawerVisible(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: Spacings.S, paddingBottom: Spacings.S },
  pillRow: { alignItems: 'flex-end' },
});
