import { StyleSheet } from 'react-native';

export const circularIconStyles = StyleSheet.create({
  stacked: { position: 'absolute' },
  container: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row' },
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  hidden: { position: 'absolute', opacity: 0 },
});
