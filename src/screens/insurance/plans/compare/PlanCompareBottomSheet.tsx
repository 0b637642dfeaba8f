/*
 * Shows a comparison of plans in a drawer, with a top section that stays in place while the
 * markdown table and an optional bottom section scroll. Props other than these three go to the
 * drawer as they are.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KRVDrawer, type KRVDrawerProps } from '#/designKit/drawer/KRVDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { PlanCompareMarkdown } from './PlanCompareMarkdown';

type Props = Omit<KRVDrawerProps, 'children'> & {
  markdownString: string;
  topSection: ReactNode;
  bottomSection?: ReactNode;
};

export function PlanCompareBottomSheet({ markdownString, topSection, bottomSection, ...drawer }: Props) {
  // The top section must stay outside the ScrollView, or it would scroll away with the rows below
  // it.
  return (
    <KRVDrawer {...drawer}>
      <View style={styles.top}>{topSection}</View>
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={styles.table}>
        <PlanCompareMarkdown>{markdownString}</PlanCompareMarkdown>
        {bottomSection}
      </ScrollView>
    </KRVDrawer>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: Spacings.XXL, marginBottom: Spacings.L },
  table: { paddingBottom: Spacings.XXL },
});
