/*
 * Closes a card with a divider and a row that holds a short description beside a small secondary
 * button. It keeps no state, and presses go straight to `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { Button } from '#/designKit/button/Button';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { description: string; label: string; onPress: () => void };

export function CardFooterRow({ description, label, onPress }: Props) {
  return (
    <>
      <Divider />
      <View style={styles.row}>
        <View style={styles.description}>
          <Text type="Label2LightGrey700">{description}</Text>
        </View>
        <Button type="secondary" size="SM" label={label} onPress={onPress} />
      </View>
    </>
  );
}

/**
 * The description takes the width that the button leaves, so a long text wraps instead of pushing
 * the button out. The side padding comes from `COMPACT_ROW`, which keeps the row in line with
 * others that use it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingHorizontal: COMPACT_ROW.sidePadding,
    paddingVertical: Spacings.SM,
  },
  description: { flex: 1 },
});
