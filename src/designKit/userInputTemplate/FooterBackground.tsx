import { StyleSheet, View, type ViewProps } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { isDarkColor } from '#/designKit/colors/contrast';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Spacings } from '#/designKit/theme/Spacings';
import { Blur } from '#/platform/blur/Blur';
import { IS_ANDROID } from '#/platform/device/operatingSystem';

const BACKDROP_COLOR = colorOfOpacity(Colors.Primary.white, 0.8);

export type FooterBackgroundProps = ViewProps & {
  /** Blurs the content that scrolls behind the footer. */
  isBlurred?: boolean;
  hasFooterShadow?: boolean;
  /** Shown where there is no blur. */
  fallbackBackgroundColor?: string;
};

/** Lies over the bottom of its container. Pages measure it with `onLayout` and leave it that much room. */
export function FooterBackground({
  isBlurred = true,
  hasFooterShadow,
  fallbackBackgroundColor,
  style,
  children,
  ...rest
}: FooterBackgroundProps) {
  const backdropColor = fallbackBackgroundColor ?? BACKDROP_COLOR;

  return (
    <View
      {...rest}
      style={[
        styles.footer,
        !isBlurred && { backgroundColor: fallbackBackgroundColor },
        hasFooterShadow && [Shadows.moduleShadow, IS_ANDROID && styles.opaque],
        style,
      ]}
    >
      {isBlurred && (
        <Blur
          tint={isDarkColor(backdropColor) ? 'dark' : 'light'}
          fallbackColor={backdropColor}
          style={StyleSheet.absoluteFill}
        >
          {/* Blur alone leaves a text button hard to read over busy content. */}
          <View style={[styles.veil, { backgroundColor: backdropColor }]} />
        </Blur>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingTop: Spacings.S },
  opaque: { backgroundColor: Colors.Primary.white },
  veil: { flex: 1, opacity: 0.8 },
});
