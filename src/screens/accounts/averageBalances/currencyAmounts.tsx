/*
 * Draws the currencies behind an average, either as full rows or as pressable cards, and the
 * placeholders shown while they load. Rows and cards share one component for the figures, so
 * clamping, hiding and the Hong Kong dollar line work alike in both. Cards and their placeholders
 * share one width rule, which keeps the grid the same once the data arrives.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { Flag } from '#/components/cornerIcon/Flag';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { useShownAmount } from '#/domain/accounts/data/useShownAmount';
import type { CurrencyAverage } from './months';
import { facadeAmount } from './months';

/**
 * Used by the row and by its placeholder, so that loading a row of ordinary height moves nothing
 * below it. A card's placeholder takes twice this, 128.
 */
const ROW_HEIGHT = 64;

export function CurrencyAmountListingItem(average: CurrencyAverage) {
  const getCurrencyLabel = useGetCurrencyLabel();
  return (
    <View style={styles.row}>
      <Flag currency={average.currencyCode} size={40} />
      <View style={styles.name}>
        <Text type="Label1LightBlack">{getCurrencyLabel(average.currencyCode)}</Text>
      </View>
      <View style={styles.amounts}>
        <Amounts {...average} />
      </View>
    </View>
  );
}

/** Two fill a line, unless an amount needs more room. On a small phone many do, so there each has a line. */
function useBoxWidth() {
  // What is left of the screen after the page's padding on both sides and one gap, halved and
  // rounded down so that two boxes and the gap never exceed the line. If the padding were 20 and
  // the gap 10, a width of 375 would give (375 - 40 - 10) / 2 = 162.5, so 162.
  const { width, selectOnScreenSize } = useDimensions();
  const half = Math.floor((width - 2 * Spacings.L - Spacings.S) / 2);
  // A minimum and not a fixed width: a box with a long amount can widen and push its neighbour to
  // the next line, and a box alone on its line grows to fill it.
  return { minWidth: selectOnScreenSize<DimensionValue>(half, { SMALL: '100%' }) };
}

/**
 * The handler is taken out of the props, so only the average's own fields are passed on to
 * Amounts.
 */
export function CurrencyAmountCard({ onPress, ...average }: CurrencyAverage & { onPress: () => void }) {
  const getCurrencyLabel = useGetCurrencyLabel();
  return (
    <View style={[styles.box, useBoxWidth()]}>
      <PressableOpacity onPress={onPress} viewStyle={styles.card}>
        <Flag currency={average.currencyCode} size={Spacings.XL} />
        <Text type="Label2LightGrey700" mt="S">
          {getCurrencyLabel(average.currencyCode)}
        </Text>
        <Amounts {...average} />
      </PressableOpacity>
    </View>
  );
}

export type LoadingType = 'boxes' | 'listing';

export function LoadingCurrencies({ loadingType }: { loadingType: LoadingType }) {
  // Needed only for the boxes, but a hook has to run on each render, so it comes before the early
  // return.
  const boxWidth = useBoxWidth();
  if (loadingType === 'listing') return <RectangleLoadingSkeleton width="100%" height={ROW_HEIGHT} borderRadius="l" />;
  return [0, 1].map((index) => (
    <View key={`CARD-LOADING-${index}`} style={[styles.box, boxWidth]}>
      <RectangleLoadingSkeleton width="100%" height={2 * ROW_HEIGHT} borderRadius="l" />
    </View>
  ));
}

/**
 * The hidden placeholder replaces the amount before it reaches the component. Otherwise a negative
 * average is shown as 0. The second line appears for currencies other than HKD, as for HKD it
 * would repeat the first.
 */
function Amounts({ amount, currencyCode, hkdEquivalent }: CurrencyAverage) {
  const show = useShownAmount();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  return (
    <>
      <Amount
        amount={hasHiddenAccountBalance ? HIDDEN_AMOUNT : facadeAmount(amount)}
        currencyLabel={currencyCode}
        fontSize="s"
      />
      {currencyCode !== CurrencyCode.HKD && (
        <Text type="Label2LightGrey700">{show(facadeAmount(hkdEquivalent), CurrencyCode.HKD)}</Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: ROW_HEIGHT,
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
  },
  name: { flex: 1 },
  amounts: { alignItems: 'flex-end' },
  box: {
    flexGrow: 1,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.background,
  },
  card: { alignItems: 'flex-start', padding: Spacings.SM },
});
