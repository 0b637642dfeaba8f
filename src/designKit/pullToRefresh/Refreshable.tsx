import { cloneElement } from 'react';
import { RefreshControl, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { IOSPullToRefreshLoadingWheel } from './IOSPullToRefreshLoadingWheel';
import type { RefreshableProps } from './types';

const { transparent } = Colors.Primary;

/** The platform's gesture, with its spinner made invisible. */
export function Refreshable({
  children,
  refetchQueries,
  isRefetching,
  backgroundColor,
  loadingWheelPaddingTop,
  disableLoadingWheelIos,
}: RefreshableProps) {
  const refreshControl = (
    <RefreshControl
      refreshing={isRefetching}
      onRefresh={() => void refetchQueries()}
      tintColor={transparent}
      colors={[transparent]}
      progressBackgroundColor={transparent}
      progressViewOffset={loadingWheelPaddingTop}
    />
  );

  return (
    <View style={{ flex: 1, backgroundColor }}>
      {isRefetching && !disableLoadingWheelIos && (
        <IOSPullToRefreshLoadingWheel loadingWheelPaddingTop={loadingWheelPaddingTop} />
      )}
      {cloneElement(children, { refreshControl })}
    </View>
  );
}
