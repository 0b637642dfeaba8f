/*
 * Draws a raised white box as a row, with an optional picture beside content that fills the
 * remaining width.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/colors/Shadows';
import { Theme } from '#/designKit/theme/Theme';

const RADIUS = Theme.borderRadius.l;

type Props = Partial<Record<'style' | 'imageContainerStyle' | 'childrenContainerStyle', StyleProp<ViewStyle>>> & {
  /**
   * Without a picture its container is left out too, and the children get the whole width.
   */
  imageSrc?: ImageSourcePropType;
  /**
   * The picture gets no size from this component, so the caller sets it here.
   */
  imageStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
};

/** A raised box with a picture on its left. */
export function Callout({ style, imageSrc, imageStyle, imageContainerStyle, childrenContainerStyle, children }: Props) {
  // The caller's styles come last in each list and so win over the built-in ones.
  return (
    <View style={[styles.box, Shadows.ShadowB, style]}>
      {imageSrc ? (
        <View style={[styles.image, imageContainerStyle]}>
          <Image aria-hidden source={imageSrc} resizeMode="contain" style={imageStyle} />
        </View>
      ) : null}
      <View style={[styles.children, childrenContainerStyle]}>{children}</View>
    </View>
  );
}

/**
 * The picture's container rounds and clips its own left corners, because the box does not clip its
 * content. Clipping the box itself would cut off its shadow on iOS.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', borderRadius: RADIUS, backgroundColor: Colors.Primary.white },
  image: { justifyContent: 'center', overflow: 'hidden', borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  children: { flex: 1 },
});
