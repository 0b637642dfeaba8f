import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { useGround } from '#/designKit/styleThemes/ground';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { AnimatedLabel } from './AnimatedLabel';
import { BottomText } from './BottomText';
import { InputStates } from './InputStates';
import {
  CONTENT_BOTTOM_MARGIN,
  CONTENT_SIDE_MARGIN,
  CONTENT_TOP_MARGIN,
  getUnderlineColor,
  RIGHT_ICON_SIZE,
  UNDERLINE_WIDTH,
} from './inputStyles';

const SIDE_WITH_ICON = CONTENT_SIDE_MARGIN + RIGHT_ICON_SIZE + Spacings.S;
const WHEEL_SIZE = 32;
const LOADING_OPACITY = 0.3;

export type InputWrapperProps = {
  state: InputStates;
  label?: string;
  labelTestID?: string;
  labelTextAlign?: TextStyle['textAlign'];
  /** Raises the label of a field that is empty and idle. */
  isLabelRaised?: boolean;
  hasError?: boolean;
  hasSuccess?: boolean;
  isDisabled?: boolean;
  isLoading?: boolean;
  bottomText?: string;
  /** By which the field names the message as its description. */
  bottomTextId?: string;
  /** Icons and buttons at the ends of the text line. */
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  /** Lies under the whole line and takes the presses that its content does not. */
  pressArea?: ReactNode;
  footerComponent?: ReactNode;
  /** The box. */
  wrapperStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  children?: ReactNode;
};

/** The frame that all fields share: a white box with a floating label, and the message under it. */
export function InputWrapper({
  state,
  label,
  labelTestID,
  labelTextAlign,
  isLabelRaised,
  hasError,
  hasSuccess,
  isDisabled,
  isLoading,
  bottomText,
  bottomTextId,
  leftElement,
  rightElement,
  pressArea,
  footerComponent,
  wrapperStyle,
  contentStyle,
  onLayout,
  children,
}: InputWrapperProps) {
  const ground = useGround();
  const left = leftElement ? SIDE_WITH_ICON : CONTENT_SIDE_MARGIN;
  const right = rightElement ? SIDE_WITH_ICON : CONTENT_SIDE_MARGIN;
  const calmKind = hasSuccess ? 'success' : 'helper';
  const borderColor = isDisabled
    ? Colors.Primary.transparent
    : getUnderlineColor(state === InputStates.TYPING, hasError, ground);

  return (
    <View style={styles.root} onLayout={onLayout}>
      <View style={[styles.box, { borderColor }, wrapperStyle]}>
        <View style={isLoading && styles.loading}>
          {pressArea}
          {label ? (
            <AnimatedLabel
              label={label}
              isExpanded={isLabelRaised || state !== InputStates.INACTIVE}
              hasErrorStyling={hasError}
              isDisabled={isDisabled}
              textAlign={labelTextAlign}
              containerStyle={{ left, right }}
              testID={labelTestID}
            />
          ) : null}
          <View style={[styles.content, { marginLeft: left, marginRight: right }, contentStyle]}>{children}</View>
          {leftElement ? <View style={[styles.side, styles.left]}>{leftElement}</View> : null}
          {rightElement ? <View style={[styles.side, styles.right]}>{rightElement}</View> : null}
        </View>
        {isLoading && (
          <View style={[StyleSheet.absoluteFill, styles.wheel]}>
            <LoadingWheel size={WHEEL_SIZE} />
          </View>
        )}
      </View>
      <BottomText id={bottomTextId} text={bottomText} kind={hasError ? 'error' : calmKind} />
      {footerComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { width: '100%' },
  box: { borderWidth: UNDERLINE_WIDTH, borderRadius: Theme.borderRadius.l, backgroundColor: Colors.Primary.white },
  content: { marginTop: CONTENT_TOP_MARGIN, marginBottom: CONTENT_BOTTOM_MARGIN, pointerEvents: 'box-none' },
  side: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: RIGHT_ICON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  left: { left: CONTENT_SIDE_MARGIN },
  right: { right: CONTENT_SIDE_MARGIN },
  // Fading the field, in place of a white veil, looks the same on every ground.
  loading: { opacity: LOADING_OPACITY },
  wheel: { alignItems: 'center', justifyContent: 'center' },
});
