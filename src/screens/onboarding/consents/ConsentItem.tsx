import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type Props = { title: string; checked: boolean; onCheckboxChange: (checked: boolean) => void };

export function ConsentItem({ title, checked, onCheckboxChange }: Props) {
  return (
    <View style={styles.card}>
      <Checkbox text={title} checked={checked} onChange={onCheckboxChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: Spacings.L,
    marginBottom: Spacings.SM,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
});
