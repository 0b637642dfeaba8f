import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import type { RowGeometry } from '#/components/listingCard/COMPACT_ROW';
import { formatCurrency } from '#/components/numbers/money';
import { PressableOverlay } from '#/designKit/button/PressableOverlay';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { type AccountIconProps, AnimatedAccountIcon } from '../avatar/AnimatedAccountIcon';
import { useCurrencyCode } from '../data/currencyTexts';

export const ITEM_HEIGHT = 88;

export type AccountItemBaseProps = AccountIconProps &
  RowGeometry & {
    title: string;
    titleDescription?: ReactNode;
    balance: number | null | undefined;
    currency: string;
    amountDescription?: ReactNode;
    /** The title names the balance, and `titleDescription` the amount below it: each is read out just before its own. */
    namesBothAmounts?: boolean;
    hasHiddenAccountBalance?: boolean;
    /** The text of the status pill. */
    label?: string;
    isDisabled?: boolean;
    /** Given, true or false, it makes the row one choice of several. */
    isSelected?: boolean;
    onPress?: () => void;
    rightArrow?: boolean;
    testID?: string;
  };

export function AccountItemBase({
  title,
  titleDescription,
  balance,
  currency,
  amountDescription,
  namesBothAmounts,
  hasHiddenAccountBalance,
  label,
  isDisabled,
  isSelected,
  onPress,
  rightArrow,
  testID,
  itemHeight = ITEM_HEIGHT,
  iconRadiusWithoutProgressCircle,
  sidePadding = Spacings.L,
  ...icon
}: AccountItemBaseProps) {
  const currencyLabel = useCurrencyCode(currency);
  const rowStyle = [
    styles.row,
    { minHeight: itemHeight, paddingHorizontal: sidePadding },
    isSelected && styles.selected,
  ];

  const name = <Text type="Label1MediumBlack">{title}</Text>;
  const amount = (
    <Amount
      amount={hasHiddenAccountBalance ? HIDDEN_AMOUNT : balance}
      amountFormatter={(size) => formatCurrency(size, currency)}
      currencyLabel={currencyLabel}
      fontType="Label1BoldBlack"
      currencyFontType="Label2LightGrey700"
    />
  );
  const pill = label ? <Pill type={PillType.PROGRESS} text={label} containerStyle={styles.pill} /> : null;

  const content = (
    <>
      <View>
        <AnimatedAccountIcon radius={iconRadiusWithoutProgressCircle} {...icon} />
        {isSelected && (
          <View style={styles.mark}>
            <Icon name="tick" size={12} color={Colors.Primary.white} />
          </View>
        )}
      </View>
      {namesBothAmounts ? (
        <View style={styles.titles}>
          <View style={styles.pair}>
            <View style={styles.titles}>{name}</View>
            <View style={styles.amounts}>{amount}</View>
          </View>
          <View style={styles.pair}>
            <View style={styles.titles}>{titleDescription}</View>
            <View style={styles.amounts}>{amountDescription}</View>
          </View>
          {pill}
        </View>
      ) : (
        <>
          <View style={styles.titles}>
            {name}
            {titleDescription}
          </View>
          <View style={styles.amounts}>
            {amount}
            {amountDescription}
            {pill}
          </View>
        </>
      )}
      {rightArrow && <Icon name="chevronForward" size={16} color={Colors.Supporting.grey500} />}
      {isDisabled && <PressableOverlay color={Colors.Primary.white} opacity={0.5} />}
    </>
  );

  if (!onPress) {
    return (
      <View testID={testID} style={rowStyle}>
        {content}
      </View>
    );
  }

  return (
    <Pressable
      role={isSelected === undefined ? 'button' : 'radio'}
      aria-checked={isSelected}
      disabled={isDisabled}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [rowStyle, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingVertical: Spacings.SM,
  },
  selected: { backgroundColor: colorOfOpacity(Colors.Accounts.debit, 0.1) },
  mark: {
    position: 'absolute',
    right: -Spacings.XS,
    bottom: -Spacings.XXS,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: Colors.Primary.white,
    backgroundColor: Colors.Primary.brand,
  },
  pressed: { backgroundColor: Colors.Supporting.grey100 },
  titles: { flex: 1, gap: Spacings.XXS },
  // The name gives way first: an amount is never cut.
  amounts: { flexShrink: 1, alignItems: 'flex-end', gap: Spacings.XXS },
  pair: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  pill: { alignSelf: 'flex-end' },
});
