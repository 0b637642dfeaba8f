import { StyleSheet, View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { PRODUCT_SIZE, productRow } from './HubProducts';

export function LoadingCardHub() {
  return (
    <>
      <View style={[productRow, styles.faint]}>
        {['first', 'second', 'third'].map((key) => (
          <View key={key} style={styles.share}>
            <RectangleLoadingSkeleton width="100%" height={PRODUCT_SIZE} borderRadius={Theme.borderRadius.xl} />
          </View>
        ))}
      </View>
      <LoadingActivity />
    </>
  );
}

/** Also stands alone below the products, while the rewards above the activity are not known. */
export function LoadingActivity() {
  return (
    <View style={[styles.activity, styles.faint]}>
      <RectangleLoadingSkeleton width="100%" height={180} borderRadius={Theme.borderRadius.l} />
    </View>
  );
}

const styles = StyleSheet.create({ faint: { opacity: 0.6 }, share: { flex: 1 }, activity: { margin: Spacings.L } });
