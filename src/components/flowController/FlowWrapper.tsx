/*
 * Stacks an optional bar over the children in a column that fills its parent, handing the bar all
 * props but its own two.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { TopNavBarProps } from '#/designKit/topNavBar/types';

export type FlowWrapperProps = TopNavBarProps & { hasHeader?: boolean; children?: ReactNode };

/**
 * Left out, `hasHeader` counts as false and no bar is drawn.
 */
export function FlowWrapper({ hasHeader, children, ...bar }: FlowWrapperProps) {
  return (
    <View style={styles.root}>
      {hasHeader && <TopNavBar {...bar} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
