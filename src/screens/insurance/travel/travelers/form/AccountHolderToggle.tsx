import { StyleSheet, View } from 'react-native';
import { Switch } from '#/components/toggle/Switch';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type Props = { text: string; isSelected: boolean; onToggle: (isSelected: boolean) => void; disabled?: boolean };

export function AccountHolderToggle({ text, isSelected, onToggle, disabled = false }: Props) {
  return (
    <View style={styles.row}>
      <Text type="Label1LightBlack">{text}</Text>
      <Switch
        testID="accountHolderToggle"
        aria-label={text}
        value={isSelected}
        onValueChange={onToggle}
        disabled={disabled}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Spacings.SM,
    marginHorizontal: Spacings.L,
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.grey100,
  },
});
