/*
 * Draws the cards for the sold and the bought currency, with a swap button between them, and puts
 * the calculated amount into words for screen readers. The input type tells which side was typed;
 * the other side is the result, and only that one shows a wait. Each `SideCard` joins a currency
 * button, an amount and a picker. Amounts and selections go straight to the caller’s setters, so
 * the cards keep nothing but whether their picker is open.
 */
import '../texts';
import '../order/texts';
import './texts';
import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { SpokenResult } from '#/components/spokenValue/SpokenResult';
import { FxInputType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { CurrencyInputs } from '../calculator/useCurrencyInputs';
import { FlagIndicatorComponent } from './CurrencyIndicators';
import type { CurrencyInputProps } from './CurrencyInput';
import { CurrencyInput } from './CurrencyInput';
import type { Selection } from './Selection';
import { SidePicker } from './SidePicker';
import { SwapButton } from './SwapButton';
import type { ExchangeSidesState } from './useExchangeSides';
import { useSideAccount } from './useSideAccount';

type Props = {
  sides: ExchangeSidesState;
  inputs: CurrencyInputs;
  /** The side that was not typed waits for a rate. */
  isLoading?: boolean;
  /** About the amount that is sold. */
  errorMessage?: string;
  /** The customer's own rate, which also decides what the other side comes to. */
  typedRate?: number;
  /** Stands between the two cards. */
  children?: ReactNode;
};

/**
 * The `entry` for the spoken result joins what the customer chose, for example "1000,,buy,HKD,USD"
 * when 1000 is sold and no own rate is given. It leaves out the result, so a renewed quote alone
 * does not change it.
 */
export function ExchangeSides({ sides, inputs, isLoading, errorMessage, typedRate, children }: Props) {
  const t = useTranslation();
  const { sellAmount, buyAmount, inputType } = inputs.inputData;
  const isSell = inputType === FxInputType.Sell;
  const typed = isSell ? sellAmount : buyAmount;
  // An empty or zero amount has no result to wait for, so no skeleton shows until something is
  // typed.
  const isWaiting = isLoading && Boolean(typed);
  // Typing 1000 to sell makes the buy side the result, and typing on the buy side turns that
  // round. `as const` keeps the literal names, which then serve as keys for the side and its text.
  const [resultSide, result] = isSell ? (['buy', buyAmount] as const) : (['sell', sellAmount] as const);

  // A result of 0 is shown as an empty field, while the typed side keeps its 0, which may be the
  // start of 0.5. Only the sell card gets the error, because it is about the amount sold.
  return (
    <View style={styles.sides}>
      <SideCard
        side="sell"
        selection={sides.sell}
        pairedSelection={sides.buy}
        setSelection={sides.setSell}
        value={isSell ? sellAmount : sellAmount || undefined}
        onChange={inputs.setSellAmount}
        isLoading={isWaiting && !isSell}
        errorMessage={errorMessage}
      />
      <View style={styles.swap}>
        <SwapButton onPress={inputs.swapSides} />
      </View>
      <SideCard
        side="buy"
        selection={sides.buy}
        pairedSelection={sides.sell}
        setSelection={sides.setBuy}
        value={isSell ? buyAmount || undefined : buyAmount}
        onChange={inputs.setBuyAmount}
        isLoading={isWaiting && isSell}
      />
      <SpokenResult entry={[typed, typedRate, resultSide, sides.sell.currency, sides.buy.currency].join()}>
        {result && !isWaiting
          ? `${t(`accounts.fx.exchange.${resultSide}`)} ${amountWithCurrency(result, sides[resultSide].currency)}`
          : undefined}
      </SpokenResult>
      {children}
    </View>
  );
}

/**
 * The label, currency and error id are left out because the card derives them from its side, its
 * selection and an id of its own.
 */
type SideProps = Omit<CurrencyInputProps, 'label' | 'currency' | 'errorId'> & {
  side: 'sell' | 'buy';
  selection: Selection;
  pairedSelection: Selection;
  setSelection: (selection: Selection) => void;
};

export function SideCard({ side, selection, pairedSelection, setSelection, ...field }: SideProps) {
  const t = useTranslation();
  const drawer = useIsVisible();
  const errorId = useId();
  // The balance may be undefined, and then the name stands alone. A balance of 0 is still shown.
  const { name, balance } = useSideAccount(selection);
  // A static account cannot be changed here, so its currency button is disabled and loses the
  // chevron.
  const { currency, isStaticAccount } = selection;
  const label = t(`accounts.fx.exchange.${side}`);
  const pickerTitle = t(`accounts.fx.exchange.${side}.picker`);

  // The visible label is hidden from screen readers, since the input’s placeholder already carries
  // it. The error text has the id that the input refers to, so both must keep using `errorId`.
  return (
    <View style={[styles.card, field.errorMessage !== undefined && styles.failed]}>
      <Text type="Label1LightGrey700" aria-hidden>
        {label}
      </Text>
      <View style={styles.line}>
        <FlagIndicatorComponent
          currency={currency}
          aria-label={`${pickerTitle}: ${currency}`}
          onPressDropdown={drawer.show}
          isDisabled={isStaticAccount}
          showChevron={!isStaticAccount}
        />
        <CurrencyInput {...field} errorId={errorId} label={label} currency={currency} />
      </View>
      <Text type="Label2LightGrey700" hasTabularFigures>
        {balance === undefined ? name : `${name} · ${amountWithCurrency(balance, currency)}`}
      </Text>
      {field.errorMessage && (
        <Text id={errorId} type="Label2MediumNegative" role="alert">
          {field.errorMessage}
        </Text>
      )}
      <SidePicker title={pickerTitle} {...{ drawer, selection, pairedSelection, setSelection }} />
    </View>
  );
}

/**
 * The swap row has no height, so the button lies over the gap without pushing the cards apart. Its
 * `zIndex` is needed because the buy card comes later and would otherwise be painted over it.
 */
const styles = StyleSheet.create({
  sides: { gap: Spacings.XS },
  card: {
    gap: Spacings.XS,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    backgroundColor: Colors.Primary.white,
  },
  failed: { borderColor: Colors.State.negative },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  swap: { height: 0, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
});
