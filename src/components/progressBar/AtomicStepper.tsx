import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HorizontalStepperItem, type StepperItem, VerticalStepperItem } from './StepperItems';

export interface AtomicStepperProps {
  items: readonly StepperItem[];
  direction?: 'horizontal' | 'vertical';
  rightContainerStyle?: StyleProp<ViewStyle>;
}

export function AtomicStepper({ items, direction, rightContainerStyle }: AtomicStepperProps) {
  const isHorizontal = direction === 'horizontal';
  return (
    <View style={isHorizontal ? styles.row : styles.column}>
      {items.map((item, index) => {
        const key = `${index}-${item.title}`;
        const step = {
          ...item,
          isLastItem: index === items.length - 1,
          isNextStepCompleted: items[index + 1]?.isCompleted,
        };
        return isHorizontal ? (
          <HorizontalStepperItem key={key} {...step} isFirstItem={index === 0} />
        ) : (
          <VerticalStepperItem key={key} {...step} rightContainerStyle={rightContainerStyle} />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flexGrow: 1 },
});
