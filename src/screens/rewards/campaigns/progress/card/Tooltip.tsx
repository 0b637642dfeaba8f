/*
 * Shows a small tinted box with an optional icon and a description. The description is drawn as it
 * stands, without the translation that a card's other texts go through.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { ProgressDataType } from '#/domain/rewards/campaigns/ProgressDataType';

/** A note at the foot of a card. */
export function Tooltip({ tooltip }: Pick<ProgressDataType, 'tooltip'>) {
  // An icon alone is not enough: without a description there is no box, so callers may pass
  // `undefined`.
  if (!tooltip?.description) return null;
  return (
    <View style={styles.box}>
      {tooltip.icon && <Icon name={tooltip.icon} size={16} />}
      <View style={styles.words}>
        <Text type="Label2LightBlack">{tooltip.description}</Text>
      </View>
    </View>
  );
}

/**
 * `flex: 1` on the words makes a long description wrap beside the icon.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    padding: Spacings.S,
    borderRadius: Theme.borderRadius.m,
    backgroundColor: Colors.Label.frequency,
  },
  words: { flex: 1 },
});
