import { StyleSheet, View } from 'react-native';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { IS_IOS } from '#/platform/device/operatingSystem';
import { PULL_TO_REFRESH_LOADING_WHEEL_SIZE, WHEEL_BAND_HEIGHT } from './types';

export function IOSPullToRefreshLoadingWheel({ loadingWheelPaddingTop = 0 }: { loadingWheelPaddingTop?: number }) {
  if (!IS_IOS) return null;

  return (
    <View style={[styles.band, { top: loadingWheelPaddingTop }]}>
      <LoadingWheel size={PULL_TO_REFRESH_LOADING_WHEEL_SIZE} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    height: WHEEL_BAND_HEIGHT,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
