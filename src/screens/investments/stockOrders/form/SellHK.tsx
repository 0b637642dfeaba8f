/*
 * Sells in lots through the shared form and adds a switch for the odd shares. The odd quantity
 * goes in as fixedQuantity, which also locks the size input.
 */
import './texts';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { Spacings } from '#/designKit/theme/Spacings';
import { getShareUnit } from '#/domain/investments/instruments/shareUnit';
import type { OrderFormProps } from './OrderFormProps';
import { StockOrderForm } from './StockOrderForm';
import { StockOrderMethod } from './useStockOrderMethodSelector';

/** Shares that are left over from whole lots are sold by an order of their own. */
export function SellHK(props: OrderFormProps) {
  const t = useTranslation();
  const [isOddLot, setIsOddLot] = useState(false);
  // What remains after whole lots: 1,250 shares with lots of 500 leave 250. An unknown holding
  // counts as 0 and an unknown lot size as 1, so neither offers a switch for whole shares.
  const oddShares = new Decimal(props.stockSellingPower ?? 0).mod(props.info.lotSize ?? 1).toNumber();
  // A change of an open order hides the switch, as that order's own size decides below.
  const hasOddLot = oddShares > 0 && !props.editModeParams;
  // With lots of 500, 200 open shares fix the size at 200, while 1,000 leave it free to edit.
  const openShares = props.editModeParams?.unexecutedQuantity;
  // The size of an odd lot that is on the market already stays.
  const openOddLot = openShares && openShares < (props.info.lotSize ?? 1) ? openShares : undefined;

  return (
    <StockOrderForm
      {...props}
      method={StockOrderMethod.Lots}
      fixedQuantity={hasOddLot && isOddLot ? oddShares : openOddLot}
    >
      {hasOddLot && (
        <ToggleItem
          containerStyle={styles.toggle}
          title={t('investments.order.oddLot.title')}
          subtitle={t('investments.order.oddLot.subtitle', {
            shares: oddShares,
            unit: getShareUnit(t, oddShares),
          })}
          value={isOddLot}
          onToggle={() => setIsOddLot(!isOddLot)}
        />
      )}
      <NoteCard isVisible={hasOddLot && isOddLot} description={t('investments.order.oddLot.description')} />
    </StockOrderForm>
  );
}

const styles = StyleSheet.create({ toggle: { marginHorizontal: Spacings.L } });
