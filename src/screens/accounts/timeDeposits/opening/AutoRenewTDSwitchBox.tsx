/*
 * Draws a bordered row with an icon, a title and a switch. The switch is controlled: it shows the
 * value it is given and reports a change through onValueChange, so the parent has to store the new
 * value for the row to change.
 */
import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Switch } from '#/components/toggle/Switch';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const CIRCLE_SIZE = 40;

type Props = { title: string; value: boolean; onValueChange: (value: boolean) => void };

/**
 * The visible title is hidden from screen readers because the switch carries the same words as its
 * label. Without that, the title would be read twice.
 */
export function AutoRenewTDSwitchBox({ title, value, onValueChange }: Props) {
  return (
    <View style={styles.box}>
      <CircleView size={CIRCLE_SIZE} backgroundColor={Colors.Primary.black}>
        <Icon name="recurringPayment" size={Spacings.ML} color={Colors.Primary.white} />
      </CircleView>
      <View style={styles.title} aria-hidden>
        <Text type="BodyBoldBlack">{title}</Text>
      </View>
      <Switch aria-label={title} value={value} onValueChange={onValueChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  title: { flex: 1 },
});
