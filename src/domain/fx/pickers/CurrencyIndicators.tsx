/*
 * Draws the pressable that names a currency, once with a flag and once as a sentence. `Indicator`
 * holds what they share, which is the row, the press handling and the chevron, while the exported
 * components supply the content.
 */
import './texts';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = {
  currency: string;
  onPressDropdown?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
  showChevron?: boolean;
  'aria-label'?: string;
  'aria-describedby'?: string;
};

/**
 * `currency` is taken out although it is not read here: the rest is spread onto the pressable,
 * which should receive only the aria props.
 */
function Indicator({
  currency,
  onPressDropdown,
  containerStyle,
  isDisabled,
  showChevron = true,
  children,
  ...words
}: Props & { children: ReactNode }) {
  // Disabling does not hide the chevron, so a caller that wants both must set both props. The
  // container style comes last in the list and therefore wins over the row’s own.
  return (
    <PressableOpacity
      {...words}
      disabled={isDisabled}
      onPress={onPressDropdown}
      viewStyle={[styles.row, containerStyle]}
    >
      {children}
      {showChevron && <Icon name="chevronDown" size={20} color={Colors.Primary.black} />}
    </PressableOpacity>
  );
}

export function FlagIndicatorComponent(props: Props) {
  return (
    <Indicator {...props}>
      <Flag currency={props.currency} size={24} />
      <Text type="H3LightBlack">{props.currency}</Text>
    </Indicator>
  );
}

/** Nothing uses it yet. */
export function FxAccountIndicatorComponent(props: Props) {
  const t = useTranslation();
  return (
    <Indicator {...props}>
      <Text type="H3LightBlack">
        {t('remit.instruction.confirmation.from.value', { sourceCurrency: props.currency })}
      </Text>
    </Indicator>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S } });
