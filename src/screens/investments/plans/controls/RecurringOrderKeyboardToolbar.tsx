/*
 * Wraps the toggle in a gradient panel and moves it by `translateY`, taken from `offset` according
 * to the keyboard state. That one number also decides whether the toolbar can be used: above 0 it
 * counts as out of view and is made inert, hidden from assistive technology and closed to touches.
 */
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { useKeyboardShowHide } from '#/components/hooks/useKeyboardShowHide';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { getGradientPoints } from '#/designKit/gradientView/gradientDirections';
import { Spacings } from '#/designKit/theme/Spacings';
import { useInert } from '#/platform/overlay/useInert';
import { RecurringOrderToggle, type RecurringOrderToggleProps } from './RecurringOrderToggle';

type Props = Pick<RecurringOrderToggleProps, 'isRecurring' | 'onToggle' | 'title' | 'description'> & {
  /** How far it is shifted down while the keyboard is closed and while it is open. */
  offset?: { closed: number; opened: number };
  /**
   * Fires for the inner padded view, so the height includes the vertical padding. A transform does
   * not change layout, so the shift does not alter what is measured.
   */
  onLayout?: ViewProps['onLayout'];
  containerStyle?: StyleProp<ViewStyle>;
  gradientStyle?: StyleProp<ViewStyle>;
};

/** The switch again, on top of the keyboard. Its footer rises with the keyboard and takes it along. */
export function RecurringOrderKeyboardToolbar({
  offset = { closed: 0, opened: 0 },
  onLayout,
  containerStyle,
  gradientStyle,
  ...toggle
}: Props) {
  const { isKeyboardShow } = useKeyboardShowHide();
  // With `{ closed: 64, opened: 0 }` a closed keyboard gives 64, out of view, and an open one
  // gives 0, in view. The default offset gives 0 both times, so the toolbar then stays usable in
  // either state.
  const translateY = isKeyboardShow ? offset.opened : offset.closed;
  const isOutOfView = translateY > 0;
  const ref = useInert(isOutOfView);

  return (
    <View
      ref={ref}
      style={[{ transform: [{ translateY }] }, containerStyle]}
      aria-hidden={isOutOfView}
      pointerEvents={isOutOfView ? 'none' : 'auto'}
      testID="recurring-order-keyboard-toolbar"
    >
      <GradientView
        colors={Gradients.Main.S1BlueBlue}
        {...getGradientPoints('topLeftToBottomRight')}
        style={gradientStyle}
      >
        <View onLayout={onLayout} style={{ paddingVertical: Spacings.SM }} testID="recurring-order-toolbar-view">
          <RecurringOrderToggle {...toggle} variant="toolbar" />
        </View>
      </GradientView>
    </View>
  );
}
