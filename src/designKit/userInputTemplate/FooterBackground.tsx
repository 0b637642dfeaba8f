import { StyleSheet, View, type ViewProps } from 'react-native';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { isDarkColor } from '#/designKit/colors/contrast';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { Spacings } from '#/designKit/theme/Spacings';
import { Blur } from '#/platform/blur/Blur';
import { IS_ANDROID } from '#/platform/device/operatingSystem';

const BACKDROP_OPACITY = 0.8;
const TINT_OPACITY = 0.45;

type FooterBackgroundProps = ViewProps & {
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
  const { page } = useGroundColors();
  const backdropColor = fallbackBackgroundColor ?? colorOfOpacity(page, BACKDROP_OPACITY);

  return (
    <View
      {...rest}
      style={[
        styles.footer,
        !isBlurred && { backgroundColor: fallbackBackgroundColor },
        hasFooterShadow && [Shadows.moduleShadow, IS_ANDROID && { backgroundColor: page }],
        style,
      ]}
    >
      {isBlurred && (
        <Blur
          tint={isDarkColor(backdropColor) ? 'dark' : 'light'}
          tintColor={colorOfOpacity(backdropColor, TINT_OPACITY)}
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

  veil: { flex: 1, opacity: 0.8 },
});
