/*
 * Draws one choice as a checkbox row and works out the new list after a press. The row keeps no
 * state: the caller holds the chosen items and passes `isChosen` back in. With `toggled`, pressing
 * a in [a, b] gives [b], and pressing it again gives [b, a].
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = {
  text: string;
  description?: string;
  icon?: ReactNode;
  isChosen: boolean;
  /**
   * Changes only role and shape; the caller must see to it that one item is chosen.
   */
  isOneOf?: boolean;
  isFixed?: boolean;
  onPress: () => void;
};

export function ChoiceRow({ icon, isChosen, isOneOf, isFixed, onPress, ...labels }: Props) {
  return (
    <Checkbox
      {...labels}
      {...(isOneOf && { role: 'radio' })}
      checkOnRight
      circular={isOneOf}
      checked={isChosen}
      isSelectable={!isFixed}
      iconComponent={icon}
      onChange={onPress}
      containerStyle={styles.row}
    />
  );
}

/** Keeps the order in which they were chosen. */
export const toggled = <Item,>(chosen: readonly Item[], item: Item): Item[] =>
  chosen.includes(item) ? chosen.filter((other) => other !== item) : [...chosen, item];

const styles = StyleSheet.create({ row: { alignItems: 'center', paddingVertical: Spacings.SM } });
