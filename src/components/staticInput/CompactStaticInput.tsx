import { Pressable, StyleSheet, View } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import { TouchTarget } from '#/designKit/button/TouchTarget';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { InputDash } from '#/designKit/inputFrame/InputDash';
import { getUnderlineColor, UNDERLINE_WIDTH } from '#/designKit/inputFrame/inputStyles';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export const COMPACT_ICON_SIZE = 16;
export const COMPACT_ICON_COLOR = Colors.Primary.black;
export const COMPACT_ICON_NEGATIVE_COLOR = Colors.State.negative;

type Props = {
  label: string;
  onPress?: () => void;
  isDisabled?: boolean;
  errorMessage?: string;
  withCurrencyFlag?: boolean;
  currency?: string;
  testID?: string;
};

export function CompactStaticInput({
  label,
  onPress,
  isDisabled,
  errorMessage,
  withCurrencyFlag,
  currency,
  testID,
}: Props) {
  const underline = {
    borderBottomWidth: UNDERLINE_WIDTH,
    borderBottomColor: getUnderlineColor(false, Boolean(errorMessage)),
  };
  return (
    <Pressable role="button" aria-haspopup="dialog" disabled={isDisabled} onPress={() => onPress?.()} testID={testID}>
      <TouchTarget />
      <View style={[styles.block, !isDisabled && underline]}>
        <View style={styles.row}>
          {withCurrencyFlag && currency ? <Flag currency={currency} size={COMPACT_ICON_SIZE} /> : null}
          <Text type="Label1MediumGrey700" textAlign="center">
            {label}
          </Text>
          <Icon
            name="chevronDown"
            size={COMPACT_ICON_SIZE}
            color={errorMessage ? COMPACT_ICON_NEGATIVE_COLOR : COMPACT_ICON_COLOR}
          />
        </View>
        {errorMessage ? (
          <Text type="Label2LightNegative" role="alert" textAlign="center" mt="XXS">
            {errorMessage}
          </Text>
        ) : null}
      </View>
      {isDisabled && <InputDash />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: Spacings.XS },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacings.XS },
});
