/*
 * Draws the placeholder for one module row, with two blocks at the left and one at the right. It
 * shares the real row's styles, so height and spacing hold when the data arrives.
 */
import { View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { moduleRowStyles as styles } from './moduleRowStyles';

export function IpoListItemLoadingSkeleton() {
  return (
    <View style={styles.row} testID="IpoListItemLoadingSkeleton">
      <View style={styles.left}>
        <RectangleLoadingSkeleton width={80} height={14} borderRadius="m" />
        <RectangleLoadingSkeleton width={140} height={12} borderRadius="m" />
      </View>
      <RectangleLoadingSkeleton width={100} height={12} borderRadius="m" />
    </View>
  );
}
