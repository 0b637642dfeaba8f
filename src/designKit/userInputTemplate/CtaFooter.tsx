/*
 * Lays out a page footer: top content over the full width, then the children, then up to three
 * buttons from primary to tertiary. It arranges only what stands inside, while FooterBackground
 * draws the surface, takes the position and reports the layout. Sections without content are left
 * out, so they add no margins. Measures come from the dynamic styles at the end, and the ground
 * decides the shape of the buttons.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { useGround } from '#/designKit/styleThemes/ground';
import { FooterBackground } from './FooterBackground';
import { createDynamicStyles } from './footerStyles';

export type CtaFooterProps = {
  primaryBtn?: ButtonRecord;
  secondaryBtn?: ButtonRecord;
  tertiaryBtn?: ButtonRecord;
  /** Shown above the buttons. */
  children?: ReactNode;
  /** Shown at the top, across the full width. */
  topContent?: ReactNode;
  /**
   * This prop, the shadow, the fallback colour, `onLayout` and `testID` are not read here. They
   * reach FooterBackground through the rest object, where a missing `isBlurred` counts as true.
   */
  isBlurred?: boolean;
  hasFooterShadow?: boolean;
  fallbackBackgroundColor?: string;
  onLayout?: ViewProps['onLayout'];
  footerStyle?: StyleProp<ViewStyle>;
  topContentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the built-in content styles, so it can override even the larger bottom padding
   * that a tertiary button brings.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  childrenContainerStyle?: StyleProp<ViewStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Up to three buttons over the bottom of a page. With `footerStyle` position "relative" it stands in the flow. */
export function CtaFooter({
  primaryBtn,
  secondaryBtn,
  tertiaryBtn,
  children,
  topContent,
  footerStyle,
  topContentContainerStyle,
  contentContainerStyle,
  childrenContainerStyle,
  buttonContainerStyle,
  ...background
}: CtaFooterProps) {
  const styles = useStyles();
  // On this ground all the buttons are capsules and the primary one gets a ring. A disabled
  // primary button keeps a transparent ring, so its size does not change when it is enabled.
  const hasRing = useGround() === 'kivPlus';

  return (
    <FooterBackground {...background} style={footerStyle}>
      {topContent ? <View style={topContentContainerStyle}>{topContent}</View> : null}
      <View style={[styles.content, tertiaryBtn && styles.contentWithTertiary, contentContainerStyle]}>
        {children ? <View style={[styles.children, childrenContainerStyle]}>{children}</View> : null}
        {(primaryBtn || secondaryBtn || tertiaryBtn) && (
          <View style={[styles.buttons, buttonContainerStyle]}>
            {primaryBtn && (
              <View style={hasRing && [styles.ring, primaryBtn.isDisabled && styles.restingRing]}>
                <Button {...primaryBtn} type={primaryBtn.type ?? 'primary'} isCapsule={hasRing} />
              </View>
            )}
            {secondaryBtn && <Button {...secondaryBtn} type={secondaryBtn.type ?? 'secondary'} isCapsule={hasRing} />}
            {tertiaryBtn && <Button {...tertiaryBtn} type={tertiaryBtn.type ?? 'tertiary'} isCapsule={hasRing} />}
          </View>
        )}
      </View>
    </FooterBackground>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue, selectOnScreenHeightSize }) =>
  createDynamicStyles(getResponsiveValue, selectOnScreenHeightSize),
);
