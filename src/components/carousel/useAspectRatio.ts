/*
 * Finds the ratio from the size that comes with a source, or else asks `Image.getSize` for it. An
 * answer is stored with its address, so after a change of source the old one reads as 'loading'
 * and not as the new picture's ratio.
 */
import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';

type AspectRatio = number | 'loading' | 'unavailable';

function toAspectRatio(width: number, height: number): AspectRatio {
  // A side of zero would give a ratio of 0, Infinity or NaN, from which no height can be worked
  // out.
  return width > 0 && height > 0 ? width / height : 'unavailable';
}

function describeSource(source: ImageSourcePropType): { uri?: string; width?: number | null; height?: number | null } {
  if (typeof source === 'number') return Asset.fromModule(source);
  // Of a list of sources only the first counts. An empty list gives no address and ends as
  // 'unavailable'.
  return [source].flat()[0] ?? {};
}

/** Width to height: known at once for the app's own pictures, looked up for an address. */
export function useAspectRatio(source: ImageSourcePropType): AspectRatio {
  const { uri, width, height } = describeSource(source);
  const [measured, setMeasured] = useState<{ uri: string; aspectRatio: AspectRatio }>();
  const knownRatio = width && height ? width / height : undefined;

  useEffect(() => {
    if (!uri || knownRatio) return;
    // The cleanup clears this when the address changes or the component goes, so a late answer
    // cannot overwrite a newer one.
    let isCurrent = true;
    const settle = (aspectRatio: AspectRatio) => isCurrent && setMeasured({ uri, aspectRatio });
    Image.getSize(
      uri,
      (fullWidth, fullHeight) => settle(toAspectRatio(fullWidth, fullHeight)),
      () => settle('unavailable'),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, knownRatio]);

  if (knownRatio) return knownRatio;
  if (!uri) return 'unavailable';
  return measured?.uri === uri ? measured.aspectRatio : 'loading';
}
