/*
 * Shows rows of titled amounts, up to three progress bars side by side, and an optional bubble
 * above and below them. An item's amount sets how wide its bar is, while its progress sets how far
 * the bar is filled. When the customer hides the balance, the bars give way to a single empty one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { KRVProgressBar } from '#/designKit/topNavBar/KRVProgressBar';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { AnimatedAmount } from './AnimatedAmount';
import { type BubbleItem, HeaderProgressBubble } from './HeaderProgressBubble';

type ProgressItem = {
  amount: number;
  /** From 0 to 1. */
  progress: number;
  /**
   * The two colours replace the defaults of the bar, because the rest of the item is spread after
   * them.
   */
  filledColor?: string;
  unfilledColor?: string;
  /** Milliseconds. */
  animationDuration?: number;
  delay?: number;
};

type Props = {
  /**
   * The title is the React key of a row, so no two rows may share one.
   */
  rowItems: readonly BubbleItem[];
  firstProgressBarItem: ProgressItem;
  secondProgressBarItem?: ProgressItem;
  thirdProgressBarItem?: ProgressItem;
  topBubbleItem?: BubbleItem;
  bottomBubbleItem?: BubbleItem;
  minWidthProgressBar?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

const MIN_BAR_WIDTH = 24;
const BUBBLE_GAP = 14;

/** The cash of an investment account, on the dark ground of its page: what can be spent, and what is on its way. */
export function HeaderProgressCash({
  rowItems,
  firstProgressBarItem,
  secondProgressBarItem,
  thirdProgressBarItem,
  topBubbleItem,
  bottomBubbleItem,
  minWidthProgressBar = MIN_BAR_WIDTH,
  containerStyle,
}: Props) {
  const { getResponsiveValue } = useDimensions();
  // The texts ask for this setting through useShownAmount, but the bars are drawn from the raw
  // numbers and have to be told here.
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  // Their widths and fillings would tell what the texts keep to themselves.
  const bars = hasHiddenAccountBalance
    ? [{ amount: 0, progress: 0 }]
    : [firstProgressBarItem, secondProgressBarItem, thirdProgressBarItem].filter((item) => item !== undefined);
  // Amounts below zero count as nothing, since a bar cannot have a negative share. With 300 and
  // 100 the total is 400, and the bars grow 3 to 1. If the total is 0, each bar grows by 1 and
  // they are equally wide. The minimum width keeps a bar with a tiny share visible, so the widths
  // are not always in exact proportion.
  const total = bars.reduce((sum, { amount }) => sum + Math.max(0, amount), 0);
  // Used twice, so that the bars keep the same distance from the bubble above as from the one
  // below.
  const marginTop = getResponsiveValue(BUBBLE_GAP);

  return (
    <View style={containerStyle}>
      {rowItems.map(({ title, amount, currency }) => (
        <View key={title} style={styles.row}>
          <Text type="Label1LightWhite">{title}</Text>
          <AnimatedAmount type="Label1BoldWhite" amount={amount} currency={currency} />
        </View>
      ))}
      {topBubbleItem && <HeaderProgressBubble position="top" {...topBubbleItem} />}
      <View aria-hidden style={[styles.bars, { marginTop }]}>
        {bars.map(({ amount, ...bar }, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: the bars have fixed places
            key={index}
            // Each bar is as wide as its share of the money.
            style={{ flexGrow: total > 0 ? Math.max(0, amount) : 1, flexBasis: 0, minWidth: minWidthProgressBar }}
          >
            <KRVProgressBar
              height={6}
              filledColor={Colors.Supporting.highlight}
              unfilledColor={colorOfOpacity(Colors.Primary.white, 0.3)}
              {...bar}
            />
          </View>
        ))}
      </View>
      {bottomBubbleItem && (
        <View style={{ marginTop }}>
          <HeaderProgressBubble position="bottom" {...bottomBubbleItem} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: Spacings.S, marginTop: Spacings.XS },
  bars: { flexDirection: 'row', gap: Spacings.XXS },
});
