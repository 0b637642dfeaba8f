/*
 * Centres a loading wheel on a white area that grows into the room its parent leaves.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { hasSafeAreasIOS } from '#/designKit/theme/safeArea';

/** Stands in for content that is still being fetched. */
export function CenteredLoadingWheel() {
  return (
    <View style={styles.area} testID="CenteredLoadingWheel">
      <LoadingWheel size={48} />
    </View>
  );
}

/**
 * Bottom padding moves the centre up by half its size, so with iOS safe areas the wheel stands
 * `Spacings.XXL / 2` above the middle.
 */
const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: hasSafeAreasIOS ? Spacings.XXL : 0,
    backgroundColor: Colors.Primary.white,
  },
});
