import { useState } from 'react';
import {
  Image,
  type ImageProps,
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native';

type Props = {
  source?: ImageSourcePropType;
  /** One of the app's own pictures, for when there is no other. */
  defaultSource?: ImageSourcePropType;
  resizeMode?: ImageResizeMode;
  style?: StyleProp<ImageStyle>;
};

const MAX_ATTEMPTS = 2;

/** An address counts if there is one. A picture of the app itself always does. */
const isUsable = (source: ImageSourcePropType | undefined): boolean =>
  typeof source === 'object' && 'uri' in source ? Boolean(source.uri) : Boolean(source);

/** A campaign's picture. One that does not arrive is asked for once more, past the cache. */
export function CampaignImage({ source, defaultSource, resizeMode = 'cover', style }: Props) {
  const [failures, setFailures] = useState(0);
  const isMissing = !isUsable(source) || failures >= MAX_ATTEMPTS;
  const shown = defaultSource && isMissing ? defaultSource : source;
  if (!isUsable(shown)) return null;

  const isSecondAttempt = failures === 1 && shown === source;
  const fresh: ImageProps['source'] =
    isSecondAttempt && typeof shown === 'object' && 'uri' in shown ? { ...shown, cache: 'reload' } : shown;

  return (
    <Image
      key={isSecondAttempt ? 'second' : 'first'}
      aria-hidden
      source={fresh}
      defaultSource={defaultSource}
      resizeMode={resizeMode}
      style={style}
      onError={() => shown === source && setFailures(failures + 1)}
    />
  );
}
