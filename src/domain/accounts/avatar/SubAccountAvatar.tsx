/*
 * Draws a goal's photo once the hook has settled on an address, and falls back to the pattern, or
 * to nothing, when there is no photo or the image fails to load. The address goes from the hook
 * into the image, and a failed load comes back as state that rules out that one address.
 */
import { useState } from 'react';
import { Image, type ImageProps, StyleSheet } from 'react-native';
import { BackgroundPattern } from './BackgroundPattern';
import type { BackgroundPatternType } from './patterns';
import { useAvatar } from './useAvatar';

export type AvatarProps = { accountId?: string; avatar?: string | null };

type Props = AvatarProps & Omit<ImageProps, 'source'> & { backgroundPattern?: BackgroundPatternType };

/** Fills its parent with the goal's photo, or with its pattern when there is none that can be drawn. */
export function SubAccountAvatar({ accountId, avatar, backgroundPattern, style, ...image }: Props) {
  const { isLoading, sourceUri } = useAvatar(accountId, avatar);
  // Holds the address that failed and not a mere flag, so that a photo with another address still
  // gets its own try.
  const [brokenUri, setBrokenUri] = useState<string>();

  if (isLoading) return null;
  if (sourceUri && sourceUri !== brokenUri) {
    return (
      <Image
        aria-hidden
        resizeMode="cover"
        {...image}
        source={{ uri: sourceUri }}
        onError={() => setBrokenUri(sourceUri)}
        style={[styles.photo, style]}
      />
    );
  }
  return backgroundPattern ? <BackgroundPattern type={backgroundPattern} /> : null;
}

const styles = StyleSheet.create({ photo: { width: '100%', height: '100%' } });
