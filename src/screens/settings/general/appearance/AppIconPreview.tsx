/*
 * Draws one app icon as a small picture that screen readers skip, so the caller has to give the
 * name as text where it matters.
 */
import { Image, StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import type { AppIconName } from '#/platform/appIcons/appIconPictures';
import { APP_ICON_PICTURES } from '#/platform/appIcons/appIconPictures';

export function AppIconPreview({ name }: { name: AppIconName }) {
  return (
    <Image aria-hidden source={APP_ICON_PICTURES[name]} style={[styles.preview, name === 'White' && styles.outline]} />
  );
}

/**
 * The outline lies inside the 40 by 40 box, so 'White' takes no more room than the others.
 */
const styles = StyleSheet.create({
  preview: { width: 40, height: 40, borderRadius: 10 },
  outline: { borderWidth: 1, borderColor: Colors.Supporting.grey300 },
});
