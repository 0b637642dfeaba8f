/*
 * Turns an option into a checkbox row, so that the drawer, the grouped list and the plain list
 * look and behave alike. The caller owns the selection and passes it in with a press handler; the
 * hook returns a function that draws one option against that selection.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Divider } from '#/designKit/divider/Divider';
import { Spacings } from '#/designKit/theme/Spacings';
import { Checkbox } from './Checkbox';

/**
 * Components take the name of the spacing and style sheets take the number, so both come from this
 * one key.
 */
export const MARGIN_HORIZONTAL_KEY = 'L';
export const MARGIN_HORIZONTAL = Spacings[MARGIN_HORIZONTAL_KEY];

export type Option = {
  key: string;
  label: string;
  description?: string;
  iconComponent?: ReactNode;
  /**
   * Drawn below the row and its divider, outside the row's side margins.
   */
  bottomComponent?: ReactNode;
  disabled?: boolean;
  isSelectable?: boolean;
};

/** Gives the function that draws one option of a list as a row with its box on the right. */
export function useRenderOption<Item extends Option>(
  onSelect: (option: Item) => void,
  selectedOptions: readonly Pick<Option, 'key'>[],
  circular?: boolean,
  noBackground?: boolean,
  hideDivider = false,
  isDisabled?: boolean,
  containerStyle?: StyleProp<ViewStyle>,
  checkboxContainerStyle?: StyleProp<ViewStyle>,
) {
  // A set is built once per render, so each row looks up its key without searching the whole
  // selection.
  const selectedKeys = new Set(selectedOptions.map(({ key }) => key));

  // The key sits on the fragment, which lets callers use this directly in `map`. An option is
  // disabled if either the whole list or the option itself says so.
  return (option: Item) => (
    <Fragment key={option.key}>
      <View style={[styles.column, checkboxContainerStyle]}>
        <Checkbox
          role={circular ? 'radio' : 'checkbox'}
          checked={selectedKeys.has(option.key)}
          onChange={() => onSelect(option)}
          text={option.label}
          description={option.description}
          iconComponent={option.iconComponent}
          isSelectable={option.isSelectable}
          isDisabled={isDisabled || option.disabled}
          circular={circular}
          noBackground={noBackground}
          checkOnRight
          containerStyle={[styles.row, containerStyle]}
        />
        {!hideDivider && <Divider />}
      </View>
      {option.bottomComponent}
    </Fragment>
  );
}

const styles = StyleSheet.create({
  column: { marginHorizontal: MARGIN_HORIZONTAL },
  row: { minHeight: 48, paddingVertical: Spacings.SM },
});
