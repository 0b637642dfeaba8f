import { StyleSheet } from 'react-native';

/** Titles stand over their cells. */
export const columns = StyleSheet.create({
  name: { flex: 1.8, alignItems: 'flex-start' },
  figure: { flex: 1, alignItems: 'flex-end' },
});
