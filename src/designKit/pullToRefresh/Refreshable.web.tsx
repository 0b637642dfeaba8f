import { type CSSProperties, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { useIconLabel } from '#/designKit/iconButton/useIconLabel';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import { PULL_TO_REFRESH_LOADING_WHEEL_SIZE, type RefreshableProps, WHEEL_BAND_HEIGHT } from './types';
import { useBrowserPull } from './useBrowserPull';

const CONTAINER: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
};

/**
 * Browsers have no refresh control. A button comes down over the content as the page is pulled,
 * and when the keyboard or a screen reader reaches it; it turns into the wheel while the refresh runs.
 */
export function Refreshable({
  children,
  refetchQueries,
  isRefetching,
  backgroundColor,
  loadingWheelPaddingTop = 0,
}: RefreshableProps) {
  const label = useIconLabel('refresh');
  const [hasFocus, setHasFocus] = useState(false);

  const refresh = () => {
    if (!isRefetching) void refetchQueries();
  };
  const { progress, handlers } = useBrowserPull(refresh);
  const shown = isRefetching || hasFocus ? 1 : progress;

  return (
    <div style={{ ...CONTAINER, backgroundColor }} {...handlers}>
      <View style={[styles.band, { top: loadingWheelPaddingTop }]}>
        <Pressable
          role="button"
          aria-label={label}
          aria-busy={isRefetching}
          onPress={refresh}
          onFocus={() => setHasFocus(true)}
          onBlur={() => setHasFocus(false)}
          style={[
            styles.button,
            Shadows.moduleBackgroundShadow,
            {
              opacity: shown,
              transform: [{ translateY: (shown - 1) * Spacings.M }],
              pointerEvents: hasFocus ? 'auto' : 'none',
            },
          ]}
        >
          {isRefetching ? (
            <LoadingWheel size={PULL_TO_REFRESH_LOADING_WHEEL_SIZE} />
          ) : (
            <Icon
              name="refresh"
              size={Spacings.ML}
              color={Colors.Primary.brand}
              style={{ transform: [{ rotate: `${progress * 360}deg` }] }}
            />
          )}
        </Pressable>
      </View>
      {children}
    </div>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    height: WHEEL_BAND_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  button: {
    width: MIN_TOUCH_TARGET,
    height: MIN_TOUCH_TARGET,
    borderRadius: MIN_TOUCH_TARGET / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Primary.white,
  },
});
