/*
 * Draws a flat list of options as one labelled group, using the row renderer shared with the other
 * option lists. A press only reports the option through `onSelect`; the boxes change once the
 * caller passes a new `selectedOptions`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Divider } from '#/designKit/divider/Divider';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { MARGIN_HORIZONTAL_KEY, type Option, useRenderOption } from './useRenderOption';

export type CheckboxOptionsProps<Item extends Option> = {
  /** The question. */
  'aria-label': string;
  options: readonly Item[];
  /**
   * Only keys are compared, so these need not be the same objects as in `options`.
   */
  selectedOptions: readonly Pick<Option, 'key'>[];
  onSelect: (option: Item) => void;
  /** For a single choice. */
  circular?: boolean;
  noBackground?: boolean;
  isDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  checkboxContainerStyle?: StyleProp<ViewStyle>;
};

/** For one choice or several: the caller owns the selection. */
export function CheckboxOptions<Item extends Option>({
  options,
  selectedOptions,
  onSelect,
  circular,
  noBackground,
  isDisabled,
  containerStyle,
  checkboxContainerStyle,
  ...group
}: CheckboxOptionsProps<Item>) {
  // The arguments go by position. The fixed `true` hides the renderer's own divider, since the
  // list places one between rows.
  const renderOption = useRenderOption(
    onSelect,
    selectedOptions,
    circular,
    noBackground,
    true,
    isDisabled,
    containerStyle,
    checkboxContainerStyle,
  );
  // `group` holds the remaining props, here the label, which names the whole set for screen
  // readers.
  return (
    <View {...group} role={circular ? 'radiogroup' : 'group'}>
      <NonScrollableList
        data={options}
        keyExtractor={({ item }) => item.key}
        renderItem={({ item }) => renderOption(item)}
        rowSeparator={<Divider mx={MARGIN_HORIZONTAL_KEY} />}
      />
    </View>
  );
}
