import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';
import { useAspectRatio } from './useAspectRatio';

interface AutoHeightImageProps {
  /** One of the app's own pictures, or an address. */
  source: ImageSourcePropType;
  width: number;
  /** Takes the place of a picture that cannot be loaded. */
  fallback?: ReactNode;
  accessibilityLabel?: string;
}

export function AutoHeightImage({ source, width, fallback, accessibilityLabel }: AutoHeightImageProps) {
  const aspectRatio = useAspectRatio(source);
  if (aspectRatio === 'unavailable') return fallback;
  if (aspectRatio === 'loading') return null;
  return (
    <Image
      source={source}
      aria-label={accessibilityLabel}
      accessible={Boolean(accessibilityLabel)}
      style={{ width, height: width / aspectRatio }}
    />
  );
}
