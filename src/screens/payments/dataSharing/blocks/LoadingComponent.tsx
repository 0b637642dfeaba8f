import { StyleSheet, View } from 'react-native';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';

export function LoadingComponent() {
  return (
    <View style={styles.loading}>
      <LoadingWheel />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', justifyContent: 'center', padding: Spacings.XXL },
});
