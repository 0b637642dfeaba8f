import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';

/** Narrow margins, so that a day stays a finger wide on a small phone. */
export function CalendarCard({ children }: { children: ReactNode }) {
  return (
    <Module moduleContainerStyle={styles.card} moduleBodyStyle={styles.body}>
      {children}
    </Module>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: Spacings.SM },
  body: { padding: Spacings.S, borderWidth: 1, borderColor: Colors.Supporting.grey200 },
});
