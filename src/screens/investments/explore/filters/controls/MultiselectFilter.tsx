/*
 * Pairs a button that sums up the current choice with a drawer of check boxes that changes it.
 * Only whether the drawer is open is kept here. The choice itself belongs to the caller and
 * changes through onChange when the drawer applies its values.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CheckboxGroupDrawer } from '#/components/checkbox/CheckboxGroupDrawer';
import { useJoinedNames } from '#/core/texts/useJoinedNames';
import { Text } from '#/designKit/text/Text';
import { MultiselectButton } from './MultiselectButton';

type Props<Value extends string> = {
  title: string;
  options: readonly { key: Value; value: Value; label: string }[];
  /** Nothing chosen restricts nothing. */
  chosen?: readonly Value[];
  placeholder: string;
  /**
   * An applied empty list is turned into undefined, so the caller has one form for no restriction.
   */
  onChange: (chosen: readonly Value[] | undefined) => void;
};

/** A heading, what is chosen under it, and a drawer to choose again. */
export function MultiselectFilter<Value extends string>({
  title,
  options,
  chosen = [],
  placeholder,
  onChange,
}: Props<Value>) {
  const join = useJoinedNames();
  const [isOpen, setIsOpen] = useState(false);
  // Labels keep the order of the options, not of the ticks: with options A, B, C and chosen [C,
  // A], those of A and C are joined.
  const chosenLabels = options.filter(({ value }) => chosen.includes(value)).map(({ label }) => label);

  return (
    <View>
      <Text type="Label1BoldBlack" mt="L" mb="S">
        {title}
      </Text>
      <MultiselectButton
        aria-label={title}
        value={join(chosenLabels)}
        placeholder={placeholder}
        onPress={() => setIsOpen(true)}
      />
      <CheckboxGroupDrawer
        drawerTitle={title}
        options={options}
        initialOptions={chosen}
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        onApplyChange={(values) => onChange(values.length ? values : undefined)}
      />
    </View>
  );
}
