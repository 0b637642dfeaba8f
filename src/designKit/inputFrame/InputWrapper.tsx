import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { useGround } from '#/designKit/styleThemes/ground';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { AnimatedLabel } from './AnimatedLabel';
import { BottomText } from './BottomText';
import { useIsBoxed } from './BoxedFields';
import { InputDash } from './InputDash';
import { InputStates } from './InputStates';
import {
  BOXED,
  CONTENT_BOTTOM_MARGIN,
  CONTENT_TOP_MARGIN,
  getUnderlineColor,
  RIGHT_ICON_SIZE,
  UNDERLINE_WIDTH,
} from './inputStyles';

const WHEEL_SIZE = 32;
const LOADING_OPACITY = 0.3;

export type InputWrapperProps = {
  state: InputStates;
  label?: string;
  labelTestID?: string;
  labelTextAlign?: TextStyle['textAlign'];
  labelContainerStyle?: StyleProp<ViewStyle>;
  /** Raises the label of a field that is empty and idle. */
  isLabelRaised?: boolean;
  hasError?: boolean;
  hasSuccess?: boolean;
  isDisabled?: boolean;
  isLoading?: boolean;
  disableBottomBorder?: boolean;
  bottomText?: string;
  /** By which the field names the message as its description. */
  bottomTextId?: string;
  /** Icons and buttons at the ends of the text line. */
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  /** Lies under the whole line and takes the presses that its content does not. */
  pressArea?: ReactNode;
  footerComponent?: ReactNode;
  /** The underlined frame. */
  wrapperStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  children?: ReactNode;
};

/** The frame that all fields share: floating label, underline and the message under it. */
export function InputWrapper({
  state,
  label,
  labelTestID,
  labelTextAlign,
  labelContainerStyle,
  isLabelRaised,
  hasError,
  hasSuccess,
  isDisabled,
  isLoading,
  disableBottomBorder,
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
  const isBoxed = useIsBoxed();
  // Both sides give way to an icon, so that the text stays centred.
  const inset = Spacings.L + (leftElement || rightElement ? RIGHT_ICON_SIZE : 0);
  const [left, right] = isBoxed
    ? [leftElement ? inset : BOXED.side, rightElement ? inset : BOXED.side]
    : [inset, inset];
  const underlineColor = isDisabled
    ? Colors.Primary.transparent
    : getUnderlineColor(state === InputStates.TYPING, hasError, ground);
  const frame = isBoxed
    ? [styles.box, { borderColor: underlineColor }]
    : [!disableBottomBorder && styles.underlined, { borderBottomColor: underlineColor }];
  const calmKind = hasSuccess ? 'success' : 'helper';

  return (
    <View style={styles.root} onLayout={onLayout}>
      <View style={[frame, wrapperStyle]}>
        <View style={isLoading && styles.loading}>
          {pressArea}
          {label ? (
            <AnimatedLabel
              label={label}
              isExpanded={isLabelRaised || state !== InputStates.INACTIVE}
              hasErrorStyling={hasError}
              isDisabled={isDisabled}
              textAlign={labelTextAlign}
              containerStyle={[{ left, right }, labelContainerStyle]}
              testID={labelTestID}
            />
          ) : null}
          <View
            style={[
              styles.content,
              isBoxed && styles.boxedContent,
              { marginLeft: left, marginRight: right },
              disableBottomBorder && styles.flush,
              contentStyle,
            ]}
          >
            {children}
          </View>
          {leftElement ? (
            <View style={[styles.side, styles.left, isBoxed && styles.boxedSide]}>{leftElement}</View>
          ) : null}
          {rightElement ? (
            <View style={[styles.side, styles.right, isBoxed && styles.boxedSide]}>{rightElement}</View>
          ) : null}
        </View>
        {isLoading && (
          <View style={[StyleSheet.absoluteFill, styles.wheel]}>
            <LoadingWheel size={WHEEL_SIZE} />
          </View>
        )}
      </View>
      {isDisabled && !disableBottomBorder && !isBoxed && (
        <View style={styles.dash}>
          <InputDash />
        </View>
      )}
      <BottomText id={bottomTextId} text={bottomText} kind={hasError ? 'error' : calmKind} />
      {footerComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { width: '100%' },
  underlined: { borderBottomWidth: UNDERLINE_WIDTH },
  box: { borderWidth: UNDERLINE_WIDTH, borderRadius: Theme.borderRadius.l, backgroundColor: Colors.Primary.white },
  boxedContent: { marginTop: BOXED.top, marginBottom: BOXED.bottom },
  boxedSide: { top: 0, bottom: 0 },
  dash: { marginTop: -UNDERLINE_WIDTH },
  content: { marginTop: CONTENT_TOP_MARGIN, marginBottom: CONTENT_BOTTOM_MARGIN, pointerEvents: 'box-none' },
  flush: { marginBottom: 0 },
  side: {
    position: 'absolute',
    top: CONTENT_TOP_MARGIN,
    bottom: CONTENT_BOTTOM_MARGIN,
    width: RIGHT_ICON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  left: { left: Spacings.L },
  right: { right: Spacings.L },
  // Fading the field, in place of a white veil, looks the same on every ground.
  loading: { opacity: LOADING_OPACITY },
  wheel: { alignItems: 'center', justifyContent: 'center' },
});
