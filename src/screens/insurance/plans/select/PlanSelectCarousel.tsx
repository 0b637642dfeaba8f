/*
 * Lays out plan cards in a sideways row that acts as a radio group, and scrolls to the selected
 * one. It keeps no selection of its own: a press goes out through onSelect, and the selectedValue
 * that comes back marks the card and moves the row.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { Plan } from '#/domain/insurance/insuranceConstants';
import { PlanSelectItem } from './PlanSelectItem';
import type { PlanSelectItemProps } from './PlanSelectItemProps';

/**
 * A screen 390 wide gives 261.3, rounded to 261.
 */
export const getItemWidth = (screenWidth: number) => Math.round((screenWidth * 67) / 100);

type Props = {
  'aria-label': string;
  planSelectItems: readonly PlanSelectItemProps[];
  selectedValue?: Plan;
  onSelect: (value: Plan) => void;
};

export function PlanSelectCarousel({ planSelectItems, selectedValue, onSelect, ...group }: Props) {
  const width = getItemWidth(useDimensions().width);
  // The distance from one card to the next includes the margins in styles.item. If the two
  // disagreed, snapping would drift further off with each card.
  const pitch = width + 2 * Spacings.S;
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const selectedIndex = planSelectItems.findIndex(({ value }) => value === selectedValue);

  // Without a match the index is -1 and the row stays where it is. A new screen width changes the
  // pitch, so the row scrolls again.
  useEffect(() => {
    if (selectedIndex >= 0) row.current?.scrollTo({ x: selectedIndex * pitch });
  }, [selectedIndex, pitch]);

  return (
    <SidewaysScrollView
      ref={row}
      {...group}
      role="radiogroup"
      snapToInterval={pitch}
      decelerationRate="fast"
      contentContainerStyle={styles.row}
    >
      {planSelectItems.map((item) => (
        <PlanSelectItem
          key={item.value}
          {...item}
          isSelected={item.value === selectedValue}
          onPress={onSelect}
          containerStyle={[styles.item, { width }, item.containerStyle]}
        />
      ))}
    </SidewaysScrollView>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'stretch', paddingHorizontal: Spacings.M },
  item: { marginHorizontal: Spacings.S },
});
