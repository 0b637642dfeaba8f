/*
 * Draws one row with a title and a figure, and a skeleton in place of the figure until it is
 * known. The tooltip type decides how the row can be pressed: some types turn the figure into a
 * button with a chevron, the others add an info icon, and without a type the row is plain. Both
 * kinds of press report the type to the same handler.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanIllustrationTooltipTypes, LoanType } from '#/domain/loans/loanTypes';

const ICON_SIZE = 16;

/**
 * Typed as plain strings so that includes accepts any tooltip type. A type listed here gets the
 * chevron in place of the info icon.
 */
const OPEN_A_PAGE: readonly string[] = [
  LoanIllustrationTooltipTypes.MONTHLY_INSTALMENT,
  LoanIllustrationTooltipTypes.NEW_LOAN_AMOUNT,
  LoanIllustrationTooltipTypes.EARLY_CLOSURE_FEE,
];

type Props = {
  title: string;
  /** A placeholder shows while it is missing. */
  value: string | number | undefined;
  /**
   * Appended straight after the value without a space, so 1.5 with "%" reads "1.5%".
   */
  unitWidthSign?: string;
  tooltipType?: LoanIllustrationTooltipTypes;
  /**
   * Enlarges the row and the skeleton for any loan, but the font only when the loan is not a
   * top-up.
   */
  bigText?: boolean;
  loanType?: LoanType;
  containerStyle?: StyleProp<ViewStyle>;
  onInfoIconPress?: (type: LoanIllustrationTooltipTypes) => void;
};

/**
 * Top-up is tested first, so its figures share one font even where bigText is set.
 */
function valueFontOf({ loanType, bigText }: Props) {
  if (loanType === LoanType.TOP_UP) return 'Label1BoldBlack';
  return bigText ? 'H3BoldBlack' : 'Label2BoldBlack';
}

/** One figure of what a loan costs. */
export function LoanIllustrationCell(props: Props) {
  const { title, value, unitWidthSign = '', tooltipType, bigText, containerStyle, onInfoIconPress } = props;
  // The optional call makes a press do nothing when no handler was given, though the icon still
  // shows.
  const onIconPress = () => tooltipType && onInfoIconPress?.(tooltipType);
  // Only undefined counts as missing. A value of 0 is a real figure and is shown as text.
  const figure =
    value === undefined ? (
      <RectangleLoadingSkeleton width={bigText ? 120 : 72} height={14} borderRadius="m" />
    ) : (
      <Text type={valueFontOf(props)} hasTabularFigures>
        {`${value}${unitWidthSign}`}
      </Text>
    );

  return (
    <View style={[styles.row, bigText && styles.bigRow, containerStyle]}>
      <Text type="Label2LightGrey700">{title}</Text>
      {tooltipType && OPEN_A_PAGE.includes(tooltipType) ? (
        <PressableOpacity
          aria-label={`${title} ${value ?? ''}${unitWidthSign}`}
          onPress={onIconPress}
          viewStyle={styles.value}
        >
          {figure}
          <Icon name="chevronForward" size={ICON_SIZE} color={Colors.Supporting.grey700} />
        </PressableOpacity>
      ) : (
        <View style={styles.value}>
          {figure}
          {tooltipType && (
            <View testID={tooltipType}>
              <InfoButton about={title} size={ICON_SIZE} onPress={onIconPress} />
            </View>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Minimum heights let a row grow when a long title pushes its value onto a second line. The bigRow
 * style comes later in the style list and so overrides the 22 with 30.
 */
const styles = StyleSheet.create({
  row: { minHeight: 22, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  bigRow: { minHeight: 30 },
  value: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XXS },
});
