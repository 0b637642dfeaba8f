/*
 * Draws a drawer row with a title and a switch at opposite ends. The switch is controlled: it
 * shows value and reports a change through onToggle, so the caller has to store the new value.
 */
import { View } from 'react-native';
import { Switch } from '#/components/toggle/Switch';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { useRowStyles } from './rowStyles';

type Props = { title: string; value: boolean; onToggle: (value: boolean) => void; color: string; testID?: string };

export function MainDrawerToggleItem({ title, value, onToggle, color, testID }: Props) {
  const styles = useRowStyles();

  // The row itself is not pressable, and the switch repeats the title as its label because the
  // text is a separate element.
  return (
    <View style={[styles.row, styles.spread]}>
      <Text type="H4MediumBlack">{title}</Text>
      <Switch
        aria-label={title}
        value={value}
        onValueChange={onToggle}
        trackColor={{ true: color, false: Colors.Supporting.grey200 }}
        testID={testID}
      />
    </View>
  );
}
