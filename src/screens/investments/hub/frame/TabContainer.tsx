import type { ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Spacings } from '#/designKit/theme/Spacings';

type TabTooltip = { isVisible: boolean; element: ReactElement };

type Props = {
  tab: string;
  /** The first that is visible shows above the content; the next one waits until it is gone. */
  tooltips?: readonly TabTooltip[];
  children: ReactNode;
};

/** The frame of a market tab. */
export function TabContainer({ tab, tooltips = [], children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView testID={`InvestmentsTab${tab}`}>
      <View style={[styles.content, { paddingBottom: bottom + Spacings.XL }]}>
        {tooltips.find(({ isVisible }) => isVisible)?.element}
        {children}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: Spacings.M, gap: Spacings.M } });
