/*
 * Draws an amount with its sign, currency and colour. `describeAmount` first turns the value into
 * a finished text and tells whether it counts as positive; `getState` uses that answer to choose a
 * colour. `Amount` then splits the text where the decimals are drawn smaller and appends the
 * currency, nested in a single text element.
 */
import { StyleSheet } from 'react-native';
import { formatCurrency, NO_BREAK_SPACE } from '#/components/numbers/money';
import { Colors } from '#/designKit/colors/Colors';
import { Typography } from '#/designKit/text/Typography';
import type { SurfaceTheme } from '#/designKit/theme/types';
import type { FontType } from '#/designKit/typography/FontType';
import { State } from './State';

export type Sign = 'all' | 'plus' | 'minus' | 'never';

export type AmountProps = {
  /** A text, such as "***", is shown as it is. */
  amount: number | string | null | undefined;
  currencyLabel?: string;
  fontSize?: keyof typeof FONTS;
  fontType?: FontType;
  currencyFontType?: FontType;
  /** A negative amount shows its minus with every rule but "never". */
  signType?: Sign;
  showColor?: boolean;
  isDisabled?: boolean;
  /** Is given the amount without its sign. */
  amountFormatter?: (amount: number) => string;
  /**
   * Has no effect when `amountFormatter` supplies the digits.
   */
  forcedDecimalPlaces?: number;
  theme?: SurfaceTheme;
  testID?: string;
};

const MISSING_AMOUNT = '--';

const FONTS = {
  s: { figure: 'H4BoldBlack', label: 'Label1LightBlack' },
  m: { figure: 'H3BoldBlack', label: 'H3LightBlack' },
  l: { figure: 'H1BoldBlack', label: 'H3LightBlack' },
} as const;

/**
 * `undefined` sets no colour, which leaves each part the one of its own font type.
 */
const COLORS: Record<State, { color: string } | undefined> = {
  [State.DEFAULT]: undefined,
  [State.WHITE]: { color: Colors.Primary.white },
  [State.DISABLED]: { color: Colors.Supporting.grey700 },
  [State.GREEN]: { color: Colors.State.positive },
};

function describeAmount({
  amount,
  currencyLabel,
  signType = 'minus',
  amountFormatter,
  forcedDecimalPlaces,
}: AmountProps) {
  if (typeof amount === 'string') return { figure: amount, isPositive: false };
  // Null, undefined, NaN and the infinities all read as missing.
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return { figure: MISSING_AMOUNT, isPositive: false };

  const size = Math.abs(amount);
  // Formatted without its sign, which is put back below: -1250.5 becomes "1,250.50" and then
  // "-1,250.50", while -0.001 becomes "0.00", holds no digit from 1 to 9 and gets no sign.
  const digits = amountFormatter?.(size) ?? formatCurrency(size, currencyLabel, undefined, forcedDecimalPlaces);
  // What is shown as zero has neither sign nor colour.
  const direction = /[1-9]/.test(digits) ? Math.sign(amount) : 0;
  if (direction < 0) return { figure: signType === 'never' ? digits : `-${digits}`, isPositive: false };
  const hasPlus = direction > 0 && (signType === 'all' || signType === 'plus');
  // Positive even where no plus is shown, so the colour does not depend on `signType`.
  return { figure: hasPlus ? `+${digits}` : digits, isPositive: direction > 0 };
}

/**
 * The order matters: disabled wins over the dark theme, and both win over green.
 */
function getState({ isDisabled, theme, showColor }: AmountProps, isPositive: boolean): State {
  if (isDisabled) return State.DISABLED;
  if (theme === 'dark') return State.WHITE;
  return showColor && isPositive ? State.GREEN : State.DEFAULT;
}

/** One run of text, so it can also stand inside a sentence. */
export function Amount(props: AmountProps) {
  // The default size applies to this local only. `shrinks` reads `props.fontSize`, so an amount
  // given no size has the fonts of "m" but does not shrink.
  const { currencyLabel, fontSize = 'm', fontType, currencyFontType, testID } = props;
  const { figure, isPositive } = describeAmount(props);
  const state = getState(props, isPositive);
  const color = COLORS[state];

  const isHeadline = fontSize === 'l' && !fontType;
  // "-1,250.50" splits into "-1,250" and ".50". Without a decimal part at its very end, as in
  // "10,000" or "***", the figure stays whole.
  const decimals = isHeadline ? (figure.match(/\.\d+$/)?.[0] ?? '') : '';
  // Only the sizes that stand alone shrink to fit: measuring every row would slow a long list.
  const shrinks = props.fontSize === 'm' || props.fontSize === 'l';

  return (
    <Typography
      type={fontType ?? FONTS[fontSize].figure}
      numberOfLines={shrinks ? 1 : undefined}
      adjustsFontSizeToFit={shrinks}
      testID={testID}
      style={[styles.figure, color]}
    >
      {figure.slice(0, figure.length - decimals.length)}
      {decimals ? (
        <Typography type="H3BoldGrey700" style={color}>
          {decimals}
        </Typography>
      ) : null}
      {currencyLabel ? (
        <Typography type={currencyFontType ?? FONTS[fontSize].label} style={color}>
          {NO_BREAK_SPACE + currencyLabel}
        </Typography>
      ) : null}
    </Typography>
  );
}

/**
 * Digits of equal width keep figures aligned in a column and steady while they change.
 */
const styles = StyleSheet.create({ figure: { fontVariant: ['tabular-nums'], maxWidth: '100%' } });
