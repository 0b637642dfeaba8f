/*
 * Shows the sort orders as a wrapping row of buttons that act as a radio group. The caller owns
 * the selected key, and a press only reports the key of its button.
 */
import '../../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';

type Props<Key extends string> = {
  options: readonly { key: Key; label: string }[];
  selected: Key;
  onSelect: (key: Key) => void;
};

/**
 * Exactly the option whose key equals selected is checked and drawn as primary. If no option
 * matches, none is. Pressing the selected one reports it again and does not clear it, so an order
 * stays set.
 */
export function SortOptions<Key extends string>({ options, selected, onSelect }: Props<Key>) {
  const t = useTranslation();
  return (
    <View>
      <Text type="Label1BoldBlack" mb="S">
        {t('investments.explore.search.drawer.sort')}
      </Text>
      <View role="radiogroup" aria-label={t('investments.explore.search.drawer.sort')} style={styles.options}>
        {options.map(({ key, label }) => (
          <Button
            key={key}
            role="radio"
            aria-checked={key === selected}
            size="SM"
            type={key === selected ? 'primary' : 'secondary'}
            label={label}
            onPress={() => onSelect(key)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ options: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 } });
