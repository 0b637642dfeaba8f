import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type Props<Value> = {
  label: string;
  options: readonly { value: Value; text: string; icon?: KivIconName }[];
  selected: string | undefined;
  onChange: (value: Value) => void;
};

export function ChoiceList<Value extends string>({ label, options, selected, onChange }: Props<Value>) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.list}>
      {options.map(({ value, text, icon }) => (
        <Checkbox
          key={value}
          role="radio"
          circular
          checkOnRight
          containerStyle={styles.option}
          text={text}
          iconComponent={icon && <Icon name={icon} size={24} color={Colors.Primary.brand} />}
          checked={value === selected}
          onChange={() => onChange(value)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: Spacings.S },
  option: {
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.l,
  },
});
