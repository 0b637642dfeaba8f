/*
 * Lays out one row: an icon on a black disc, a title with its description, and a switch. The row
 * holds no state; it shows `isRecurring` and passes `onToggle` to the switch, so the caller must
 * store the new value and hand it back. `variant` changes the text colours and the switch colours
 * together.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Switch } from '#/components/toggle/Switch';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { getSwitchColors } from './getSwitchColors';

export type RecurringOrderToggleProps = {
  isRecurring: boolean;
  onToggle: (isRecurring: boolean) => void;
  /**
   * Also the accessible name of the switch, which has no text of its own.
   */
  title: string;
  description: string;
  /** "toolbar" is for a dark ground. */
  variant?: 'default' | 'toolbar';
  /**
   * Applied after the row's own style, so it can override it, as a parent does that sets
   * `marginHorizontal` to 0.
   */
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  titleTestID?: string;
};

/** Turns a purchase into a monthly plan. */
export function RecurringOrderToggle({
  isRecurring,
  onToggle,
  title,
  description,
  variant = 'default',
  containerStyle,
  testID,
  titleTestID,
}: RecurringOrderToggleProps) {
  const isToolbar = variant === 'toolbar';

  return (
    <View style={[styles.row, containerStyle]} testID={testID}>
      <View style={styles.disc}>
        <Icon name="recurringPayment" size={ICON_SIZE} color={Colors.Primary.white} />
      </View>
      <View style={styles.texts}>
        <Text type={isToolbar ? 'Label2BoldWhite' : 'Label2BoldBlack'} testID={titleTestID}>
          {title}
        </Text>
        <Text type={isToolbar ? 'Label2LightWhite' : 'Label2LightBlack'}>{description}</Text>
      </View>
      <Switch
        aria-label={title}
        {...getSwitchColors(isToolbar)}
        value={isRecurring}
        onValueChange={onToggle}
        style={IS_ANDROID && styles.largeSwitch}
        testID="recurring-order-toggle-switch"
      />
    </View>
  );
}

/**
 * Half of this is the corner radius: 40 / 2 = 20 makes a full circle, and an icon of 24 leaves 8
 * free on each side.
 */
const DISC_SIZE = 40;
const ICON_SIZE = 24;

/**
 * `largeSwitch` scales by a transform, which enlarges the drawing but not the space the row
 * reserves for it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, marginHorizontal: Spacings.L },
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC_SIZE / 2,
    backgroundColor: Colors.Primary.black,
  },
  texts: { flex: 1 },
  largeSwitch: { transform: [{ scale: 1.4 }] },
});
