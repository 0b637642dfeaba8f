import type { LottieDocument } from './readLottieDocument';

export type LottiePlayerProps = {
  document: LottieDocument;
  isLooping: boolean;
  /** Shows this frame, and plays nothing. */
  stillFrame: number | undefined;
  resizeMode: 'contain' | 'cover';
  onStart: () => void;
  onError: (error: unknown) => void;
};
