/*
 * Shows a row of evenly spaced action buttons on a white card with a shadow.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ActionButton } from '#/components/pressableCard/ActionButton';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * The label also serves as the React key, so it must be unique within a row.
 */
export type OverviewButton = { label: string; icon: KivIconName; onPress: () => void };

/**
 * The layout callback goes to the card itself, so it reports the size with the padding included.
 */
type Props = { buttons: readonly OverviewButton[]; onLayout?: ViewProps['onLayout'] };

export function InsuranceHubOverviewButtons({ buttons, onLayout }: Props) {
  return (
    <View style={styles.card} onLayout={onLayout}>
      {buttons.map((button) => (
        <ActionButton key={button.label} {...button} />
      ))}
    </View>
  );
}

/**
 * The shadow is spread last, so its values win over any of the same name above.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
    ...Shadows.moduleShadow,
  },
});
