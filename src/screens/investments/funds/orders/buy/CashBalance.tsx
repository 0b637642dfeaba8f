/*
 * Shows the customer's cash around the amount input of a purchase: a row with the buying power, a
 * drawer that splits the balance, and a box that compares the cash with the amount. The parts
 * share no state; the parent passes in the figures and decides when the drawer opens. The
 * comparison shows either a small bubble or the shortfall insight, not both at once.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useKeyboardShowHide } from '#/components/hooks/useKeyboardShowHide';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { InsightsBubble } from '#/designKit/insightsBox/InsightsBubble';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { mapCountryToTradingCurrency } from '#/domain/investments/instruments/markets';
import { AmountShortfallInsightBox } from '../../../stockOrders/shortfall/AmountShortfallInsightBox';
import type { ShortfallAccounts } from '../../../stockOrders/shortfall/useAmountShortfallInsight';

type BubbleProps = { title: string; amount: string; isVisible: boolean; hasError?: boolean };

/**
 * Bubble and arrow are separate pieces, so both get the same colour. Without an error the style is
 * undefined and the bubble's own look applies.
 */
export function CashBalanceInsightBubble({ title, amount, isVisible, hasError = false }: BubbleProps) {
  const color = hasError ? { backgroundColor: Colors.Supporting.lightRed } : undefined;
  return (
    <InsightsBubble
      isVisible={isVisible}
      pointerPosition="top"
      marginTop={Spacings.XS}
      bubbleStyle={color}
      arrowStyle={color}
    >
      <View style={styles.bubble}>
        <Text type="Label2LightBlack">{title}</Text>
        <Text type="Label2BoldBlack" hasTabularFigures>
          {amount}
        </Text>
      </View>
    </InsightsBubble>
  );
}

/**
 * The buying power comes twice: as a number to compare with the amount, and already formatted for
 * the bubble. Both must stem from the same figure. The undefined types allow for data that is
 * still loading.
 */
type ShortfallProps = {
  exchangeCountryCode: InvestmentExchangeCountryCode | undefined;
  tmAccountId: string | undefined;
  accounts: ShortfallAccounts | undefined;
  buyingPower: number | undefined;
  buyingPowerDisplayed: string;
  amount: number | undefined;
  hasInputError: boolean;
};

/** Whether the cash covers the amount: a bubble while typing, or the way to move what is missing. */
export function MutualFundAmountShortfallInsightBox({
  exchangeCountryCode,
  tmAccountId,
  accounts,
  buyingPower,
  buyingPowerDisplayed,
  amount,
  hasInputError,
}: ShortfallProps) {
  const t = useTranslation();
  const { isKeyboardShow } = useKeyboardShowHide();
  // Stays undefined when there is no country, which the check below then catches.
  const currencyCode = exchangeCountryCode && mapCountryToTradingCurrency(exchangeCountryCode);
  // Buying power is tested by type and not by truthiness, because 0 is a valid balance and the
  // very case in which a shortfall is likely. The other three values have no meaningful empty
  // form, so a plain check is enough for them.
  if (typeof buyingPower !== 'number' || !tmAccountId || !accounts || !currencyCode) return null;

  // The amount may still be undefined here, before the customer has typed one. The bubble is
  // rendered by the box itself, since only the box knows whether its insight is showing: the
  // bubble needs an open keyboard and a hidden insight.
  return (
    <AmountShortfallInsightBox
      currencyCode={currencyCode}
      tmAccountId={tmAccountId}
      accounts={accounts}
      totalAvailableBalanceToBuy={buyingPower}
      totalEstimatedCost={amount}
      bufferRate={0}
      descriptionTranslationString="mutualFunds.order.input.amount.transferMoneyDescription"
      renderBeforeComponent={(isInsightVisible) => (
        <CashBalanceInsightBubble
          title={t('mutualFunds.order.summary.buyingPower')}
          amount={buyingPowerDisplayed}
          isVisible={isKeyboardShow && !isInsightVisible}
          hasError={hasInputError}
        />
      )}
    />
  );
}

type RowProps = { amount: string; onPressInfo: () => void };

/**
 * The title doubles as the label of the info button, which has no text of its own for a screen
 * reader.
 */
export function BuyingPowerRow({ amount, onPressInfo }: RowProps) {
  const t = useTranslation();
  const title = t('mutualFunds.order.summary.buyingPower');
  return (
    <View style={styles.row}>
      <Text type="Label1LightGrey700">{title}</Text>
      <Text type="Label1MediumBlack" hasTabularFigures>
        {amount}
      </Text>
      <IconButton
        icon="moreInfo"
        size={16}
        padding={0}
        pressableType="opacity"
        aria-label={title}
        onPress={onPressInfo}
      />
    </View>
  );
}

type DrawerProps = {
  isVisible: boolean;
  onDismiss: () => void;
  balance: { buyingPower: number; total: number } | undefined;
  currency: string;
};

/** Where the cash to invest comes from. */
export function CashBalanceDrawer({ isVisible, onDismiss, balance, currency }: DrawerProps) {
  const t = useTranslation();
  // Held is derived, so that the first two rows add up to the third: a total of 1000 with a buying
  // power of 800 gives 200 held. Without a balance there are no rows, and the drawer shows its
  // description alone.
  const rows = balance && {
    available: balance.buyingPower,
    held: balance.total - balance.buyingPower,
    total: balance.total,
  };
  // The key list is a constant tuple, which fixes the order of the rows and keeps each key literal
  // enough to index both the figures and the texts.
  return (
    <ScrollViewDrawer isVisible={isVisible} title={t('mutualFunds.order.cashBalance.title')} onDismiss={onDismiss}>
      {rows && (
        <KeyValueItems
          keyValues={(['available', 'held', 'total'] as const).map((key) => ({
            keyTitle: t(`mutualFunds.order.cashBalance.${key}`),
            value: amountWithCurrency(rows[key], currency),
          }))}
        />
      )}
      <Text type="Label1LightGrey700" mx="L" mt="M">
        {t('mutualFunds.order.cashBalance.description')}
      </Text>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  bubble: { flexDirection: 'row', justifyContent: 'center', gap: Spacings.S },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacings.S },
});
