/*
 * Draws a row whose surface and switch both report a press through onToggle. No state is held
 * here: the caller owns value and flips it, and value reaches the switch among the spread props.
 */
import type { SwitchProps } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { SectionItem, type SectionItemProps } from './SectionItem';
import { Switch } from './Switch';

type ToggleItemProps = Pick<SectionItemProps, 'title' | 'subtitle' | 'titleFontStyle' | 'containerStyle'> &
  Omit<SwitchProps, 'value' | 'onValueChange'> & {
    value: boolean;
    onToggle: () => void;
    label?: string;
    /** A scale. */
    switchSize?: number;
  };

/** The whole row takes presses; keys and screen readers meet only the switch. */
export function ToggleItem({
  title,
  subtitle,
  titleFontStyle,
  containerStyle,
  label,
  onToggle,
  switchSize = 1,
  style,
  ...switchProps
}: ToggleItemProps) {
  // A disabled row loses its press handler, while the switch gets disabled from the spread. The
  // spread follows aria-label, so a caller's own label wins. A transform in style replaces the
  // scale, because style comes last.
  return (
    <SectionItem
      role="none"
      accessible={false}
      tabIndex={-1}
      title={title}
      subtitle={subtitle}
      titleFontStyle={titleFontStyle}
      containerStyle={containerStyle}
      onPress={switchProps.disabled ? undefined : onToggle}
    >
      {label ? (
        <Text type="Label1LightGrey700" mr="S">
          {label}
        </Text>
      ) : null}
      <Switch
        aria-label={title}
        {...switchProps}
        onValueChange={() => onToggle()}
        style={[{ transform: [{ scale: switchSize }] }, style]}
      />
    </SectionItem>
  );
}
