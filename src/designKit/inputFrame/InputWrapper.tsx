import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { useGround } from '#/designKit/styleThemes/ground';
import { Spacings } from '#/designKit/theme/Spacings';
import { AnimatedLabel } from './AnimatedLabel';
import { BottomText } from './BottomText';
import { InputDash } from './InputDash';
import { InputStates } from './InputStates';
import {
  CONTENT_BOTTOM_MARGIN,
  getUnderlineColor,
  LABEL_TOP_MARGIN,
  RIGHT_ICON_SIZE,
  UNDERLINE_WIDTH,
  useContentSideMargin,
} from './inputStyles';

/** Icons stand a little above the middle of the text line, so that they keep clear of the underline. */
const ICON_TOP_MARGIN = LABEL_TOP_MARGIN - Spacings.SM;
const WHEEL_SIZE = 32;
const LOADING_OPACITY = 0.3;

export type InputWrapperProps = {
  state: InputStates;
  label?: string;
  labelTestID?: string;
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

/** The frame that all fields share: a floating label over a line of text, its underline, and the message under it. */
export function InputWrapper({
  state,
  label,
  labelTestID,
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
  const margin = useContentSideMargin();
  // Both sides give way to an icon, so that the text stays centred.
  const inset = margin + (leftElement || rightElement ? RIGHT_ICON_SIZE : 0);
  const calmKind = hasSuccess ? 'success' : 'helper';
  const borderBottomColor = isDisabled
    ? Colors.Primary.transparent
    : getUnderlineColor(state === InputStates.TYPING, hasError, ground);

  return (
    <View style={styles.root} onLayout={onLayout}>
      <View style={[!disableBottomBorder && styles.underlined, { borderBottomColor }, wrapperStyle]}>
        <View style={isLoading && styles.loading}>
          {pressArea}
          {label ? (
            <AnimatedLabel
              label={label}
              isExpanded={isLabelRaised || state !== InputStates.INACTIVE}
              hasErrorStyling={hasError}
              isDisabled={isDisabled}
              containerStyle={[{ left: inset, right: inset }, labelContainerStyle]}
              testID={labelTestID}
            />
          ) : null}
          <View
            style={[
              styles.content,
              { marginLeft: inset, marginRight: inset },
              disableBottomBorder && styles.flush,
              contentStyle,
            ]}
          >
            {children}
          </View>
          {leftElement ? <View style={[styles.side, { left: margin }]}>{leftElement}</View> : null}
          {rightElement ? <View style={[styles.side, { right: margin }]}>{rightElement}</View> : null}
        </View>
        {isLoading && (
          <View style={[StyleSheet.absoluteFill, styles.wheel]}>
            <LoadingWheel size={WHEEL_SIZE} />
          </View>
        )}
      </View>
      {isDisabled && !disableBottomBorder && (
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
  dash: { marginTop: -UNDERLINE_WIDTH },
  content: { marginTop: LABEL_TOP_MARGIN, marginBottom: CONTENT_BOTTOM_MARGIN, pointerEvents: 'box-none' },
  flush: { marginBottom: 0 },
  side: {
    position: 'absolute',
    top: ICON_TOP_MARGIN,
    bottom: 0,
    width: RIGHT_ICON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // Fading the field, in place of a white veil, looks the same on every ground.
  loading: { opacity: LOADING_OPACITY },
  wheel: { alignItems: 'center', justifyContent: 'center' },
});
