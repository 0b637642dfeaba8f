import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { title: string; values: readonly (string | undefined)[] };

/** One row of a `ConfirmationSection`: its title, and each value on a line of its own. */
export function ConfirmationItem({ title, values }: Props) {
  const lines = values.flatMap((value, place) => (value ? [{ value, key: `${place}-${value}` }] : []));

  return (
    <View style={styles.row}>
      <Text type="Label2LightGrey700">{title}</Text>
      {lines.map(({ value, key }) => (
        <Text key={key} type="Label1MediumBlack">
          {value}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { gap: Spacings.XXS, paddingVertical: Spacings.S } });
