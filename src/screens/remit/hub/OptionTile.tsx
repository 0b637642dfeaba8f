/*
 * Draws a pressable card with an icon on a disc, a title and a description, a little under half as
 * wide as its parent. It holds no state and leaves the press to its caller.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { icon: KivIconName; title: string; description: string; onPress: () => void };

/** One of two, side by side. */
export function OptionTile({ icon, title, description, onPress }: Props) {
  return (
    <View style={styles.half}>
      <Card disableShadow fullHeight borderRadius="l" borderColor={Colors.Supporting.grey200} onPress={onPress}>
        <View style={styles.content}>
          <View style={styles.disc}>
            <Icon name={icon} size={Spacings.L} color={Colors.Primary.brand} />
          </View>
          <Text type="H4MediumBlack" mt="S">
            {title}
          </Text>
          <Text type="Label2LightGrey700">{description}</Text>
        </View>
      </Card>
    </View>
  );
}

/**
 * Two tiles take up 95% of the row, and the parent's `space-between` turns the other 5% into the
 * gap between them. The disc is a circle as long as its radius is at least half its width.
 */
const styles = StyleSheet.create({
  half: { width: '47.5%' },
  content: { padding: Spacings.M },
  disc: {
    width: Spacings.XXL,
    height: Spacings.XXL,
    borderRadius: Spacings.ML,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Supporting.selection,
  },
});
