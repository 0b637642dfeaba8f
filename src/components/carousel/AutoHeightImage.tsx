import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, View } from 'react-native';
import { useAspectRatio } from './useAspectRatio';

interface AutoHeightImageProps {
  /** One of the app's own pictures, or an address. */
  source: ImageSourcePropType;
  width: number;
  /** Width to height of most pictures here. Their room is kept until the picture's own is known. */
  usualRatio?: number;
  /** Takes the place of a picture that cannot be loaded. */
  fallback?: ReactNode;
  accessibilityLabel?: string;
}

export function AutoHeightImage({ source, width, usualRatio, fallback, accessibilityLabel }: AutoHeightImageProps) {
  const aspectRatio = useAspectRatio(source);
  if (aspectRatio === 'unavailable') return fallback;
  if (aspectRatio === 'loading') return usualRatio ? <View style={{ width, height: width / usualRatio }} /> : null;
  return (
    <Image
      source={source}
      aria-label={accessibilityLabel}
      accessible={Boolean(accessibilityLabel)}
      style={{ width, height: width / aspectRatio }}
    />
  );
}
