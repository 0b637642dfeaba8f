import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';

const bar = (width: number, height: number) => (
  <RectangleLoadingSkeleton width={width} height={height} borderRadius="l" />
);

export const MGMScreenLoadingSkeleton = () => (
  <View style={styles.page}>
    <View style={styles.card}>
      {bar(200, 64)}
      {bar(240, 60)}
      <View style={styles.code}>{bar(240, 90)}</View>
    </View>
    <View style={styles.steps}>
      {bar(140, 24)}
      {bar(240, 24)}
      {bar(240, 24)}
      {bar(240, 24)}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: Spacings.L, marginTop: Spacings.XS, backgroundColor: Colors.Primary.white },
  card: {
    alignItems: 'center',
    gap: Spacings.M,
    padding: Spacings.L,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Spacings.L,
  },
  code: { marginTop: Spacings.S },
  steps: { alignItems: 'flex-start', gap: Spacings.M },
});
