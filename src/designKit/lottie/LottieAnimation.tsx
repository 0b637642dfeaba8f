import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { LottiePlayer } from '#/platform/lottie/LottiePlayer';
import type { LottieDocument } from '#/platform/lottie/readLottieDocument';
import { type LottieSource, useLottieDocument } from './useLottieDocument';

/** The name that the format's players give to the part for reduced motion. */
const STILL = 'reduced motion';

function tellingFrame({ markers, op }: LottieDocument): number {
  const frame = markers?.find(({ cm }) => cm === STILL)?.tm;
  return typeof frame === 'number' ? frame : op - 1;
}

type Props = {
  source: LottieSource | undefined;
  isLooping?: boolean;
  resizeMode?: 'contain' | 'cover';
  /** Stands there until the animation plays, and stays if it can't. */
  still?: ReactNode;
  /** What the animation says in words. Without it screen readers pass over it. */
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
};

/** Plays once it is there, and anew with another source. With reduced motion it shows its telling frame. */
export function LottieAnimation({ source, isLooping = false, resizeMode = 'contain', still, style, ...label }: Props) {
  const isStill = useReducedMotion();
  const document = useLottieDocument(source);
  const [played, setPlayed] = useState<{ document: LottieDocument; hasFailed: boolean }>();
  const isPlayed = document !== undefined && played?.document === document;
  const hasFailed = isPlayed && played.hasFailed;

  function giveUp(failed: LottieDocument, error: unknown) {
    Logger.warn(
      error,
      { debugMessage: 'An animation could not be played' },
      { squad: Squad.FEAS, journey: Journey.SHARED },
    );
    setPlayed({ document: failed, hasFailed: true });
  }

  const name = label['aria-label'];
  return (
    <View {...(name ? { role: 'img', 'aria-label': name, accessible: true } : { 'aria-hidden': true })} style={style}>
      {(!isPlayed || hasFailed) && still}
      {document && !hasFailed && (
        <LottiePlayer
          document={document}
          isLooping={isLooping}
          stillFrame={isStill ? tellingFrame(document) : undefined}
          resizeMode={resizeMode}
          onStart={() => setPlayed({ document, hasFailed: false })}
          onError={(error) => giveUp(document, error)}
        />
      )}
    </View>
  );
}
