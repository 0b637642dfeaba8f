/*
 * Draws a column of titled steps, each with a ring before its title and its children indented
 * beneath. Numbers come from the array order and serve as the ring's figure, as part of the row's
 * key and to tell which row is last. The line between two steps is an absolute child of the upper
 * row, so it grows with that row's content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ProgressCircle, STEP_MARK_SIZE } from './ProgressCircle';

interface ProgressListStep {
  title: string;
  isChecked?: boolean;
  showOrder?: boolean;
  children?: ReactNode;
}

/** Nothing uses it yet. */
export function VerticalProgressList({ steps }: { steps: readonly ProgressListStep[] }) {
  const numberedSteps = steps.map((step, index) => ({ ...step, number: index + 1 }));
  return (
    <View style={styles.list}>
      {numberedSteps.map(({ number, title, isChecked, showOrder, children }) => {
        // Numbers start at 1, so of three steps number 3 is the last and gets neither a line nor
        // the extra space below.
        const isLast = number === steps.length;
        return (
          <View key={`${number}-${title}`}>
            {!isLast && <View style={styles.line} />}
            <View style={[styles.heading, isChecked && styles.checkedHeading]}>
              <ProgressCircle
                isCompleted={isChecked}
                ringColor={Colors.Primary.brand}
                tickColor={Colors.Primary.black}
                number={showOrder ? number : undefined}
              />

              <Text type="Label1BoldBlack">{title}</Text>
            </View>
            <View style={[styles.body, !isLast && styles.bodyBeforeNext]}>{children}</View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Used for both the heading's gap and the body's indent, so change it here to keep the two in
 * step. A checked heading narrows its own gap to 9.
 */
const TITLE_GAP = 14;

const styles = StyleSheet.create({
  list: { marginHorizontal: Spacings.L, marginTop: 18 },
  heading: { flexDirection: 'row', gap: TITLE_GAP, marginVertical: 3 },
  checkedHeading: { gap: 9 },
  line: {
    position: 'absolute',
    top: Spacings.L,
    bottom: 0,
    left: (STEP_MARK_SIZE - 1) / 2,
    width: 1,
    backgroundColor: Colors.Primary.brand,
  },
  body: { paddingLeft: STEP_MARK_SIZE + TITLE_GAP },
  bodyBeforeNext: { minHeight: 36, paddingBottom: Spacings.SM },
});
