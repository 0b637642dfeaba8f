/*
 * Draws steps as a numbered column, with a line that joins each circle to the next. The line
 * stretches to the height of the text beside it, and the space between steps is padding inside
 * that text block, so the line runs through the space as well. A gap between the items would break
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { DepositStep } from './DepositOption';

export function NumberedStepper({ items }: { items: readonly DepositStep[] }) {
  // Of three items, index 2 gets number 3 and is the last, so it has neither line nor bottom
  // padding. An empty list draws nothing. Titles are the keys and must differ within one list.
  return items.map((item, index) => (
    <NumberedStepperItem key={item.title} item={item} stepNumber={index + 1} isLast={index === items.length - 1} />
  ));
}

function NumberedStepperItem({ item, stepNumber, isLast }: { item: DepositStep; stepNumber: number; isLast: boolean }) {
  return (
    <View style={styles.item}>
      <View style={styles.rail}>
        <CircleView size={24} backgroundColor={Colors.Primary.black}>
          <Text type="Label2MediumWhite">{stepNumber}</Text>
        </CircleView>
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={[styles.texts, !isLast && styles.spaced]}>
        <Text type="BodyLightBlack">{item.title}</Text>
        {item.description ? <Text type="Label1LightGrey700">{item.description}</Text> : null}
        {item.children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: Spacings.SM },
  rail: { alignItems: 'center' },
  line: { flex: 1, width: 1, backgroundColor: Colors.Supporting.grey300 },
  texts: { flex: 1 },
  spaced: { paddingBottom: Spacings.L },
});
