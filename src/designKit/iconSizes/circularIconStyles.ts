/*
 * Static styles for round icons; `stacked` leaves the flow so that `left` offsets can overlap
 * circles.
 */
import { StyleSheet } from 'react-native';

export const circularIconStyles = StyleSheet.create({
  stacked: { position: 'absolute' },
  container: { alignItems: 'center', justifyContent: 'center' },
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
