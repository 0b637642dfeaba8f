/*
 * Draws options under group headings, with one row renderer shared by all the groups. The
 * selection belongs to the caller and is matched by option key alone, so keys must be unique
 * across groups, not just within one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { CheckboxOptionsProps } from './CheckboxOptions';
import { MARGIN_HORIZONTAL_KEY, type Option, useRenderOption } from './useRenderOption';

export type OptionGroup<Item extends Option = Option> = {
  key: string;
  /**
   * Text becomes a heading in the standard style; any other node is drawn as given and brings its
   * own margins and role.
   */
  label: ReactNode;
  groupedOptions: readonly Item[];
};

type Props<Item extends Option> = Pick<CheckboxOptionsProps<Item>, 'selectedOptions' | 'onSelect' | 'circular'> & {
  groupedOptions: readonly OptionGroup<Item>[];
};

export function CheckboxGroupedOptions<Item extends Option>({
  groupedOptions,
  selectedOptions,
  onSelect,
  circular,
}: Props<Item>) {
  // Can be passed straight to `map`: it reads only the option and gives each row its key.
  const renderOption = useRenderOption(onSelect, selectedOptions, circular);
  return (
    <View style={styles.groups}>
      {groupedOptions.map(({ key, label, groupedOptions: options }) => (
        <View key={key}>
          {typeof label === 'string' ? (
            <Text type="Label1LightGrey700" role="heading" mx={MARGIN_HORIZONTAL_KEY}>
              {label}
            </Text>
          ) : (
            label
          )}
          {options.map(renderOption)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ groups: { gap: Spacings.ML } });
