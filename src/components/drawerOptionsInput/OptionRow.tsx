/*
 * Draws one option as a radio button with its title, an optional description and an optional
 * detail at the end. It keeps no state: the parent says whether it is selected and is told of a
 * press or of the space key.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { onKeys } from '#/platform/keyboard/onKeys';

const TICK_SIZE = 16;

type Props = {
  title: string;
  description?: string;
  /** A short text at the end of the row, such as a dialling code. */
  detail?: string;
  /**
   * Shown by bold type and a tick, and passed to screen readers as `aria-checked`.
   */
  isSelected: boolean;
  isDisabled?: boolean;
  onPress: () => void;
};

/** One choice in the list of a drawer. */
export function OptionRow({ title, description, detail, isSelected, isDisabled, onPress }: Props) {
  // The space key is wired to the same `onPress`, and left out for a disabled row so that the
  // keyboard cannot pick what a finger cannot. The optional texts end in `null` rather than `&&`,
  // which would leave an empty string as a bare child outside a `Text`.
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      disabled={isDisabled}
      onPress={onPress}
      onKeyDown={isDisabled ? undefined : onKeys({ ' ': onPress })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, isDisabled && styles.disabled]}
    >
      <View style={styles.texts}>
        <Text type={isSelected ? 'BodyBoldBlack' : 'BodyLightBlack'}>{title}</Text>
        {description ? (
          <Text type="Label2LightGrey700" mt="XXS">
            {description}
          </Text>
        ) : null}
      </View>
      {isSelected && <Icon name="tickBold" size={TICK_SIZE} color={Colors.Primary.brand} />}
      {detail ? (
        <Text type="BodyLightGrey700" hasTabularFigures>
          {detail}
        </Text>
      ) : null}
    </Pressable>
  );
}

/**
 * `flex: 1` gives the texts the spare width, so long titles wrap and the tick and the detail stay
 * at the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingVertical: Spacings.M,
    paddingHorizontal: Spacings.L,
  },
  pressed: { backgroundColor: Colors.Supporting.grey100 },
  disabled: { opacity: 0.5 },
  texts: { flex: 1 },
});
