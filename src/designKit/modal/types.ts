import type { ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { BlurTint } from '#/platform/blur/types';

/** 0 while the modal is hidden, 1 when it is fully shown. */
export type ModalProgress = SharedValue<number>;

export type KRVModalBaseProps = {
  isVisible: boolean;
  /** The backdrop and the back button do nothing. */
  isDisabled?: boolean;
  onBackgroundPress?: () => void;
  /** The system's back button or the Escape key. The modal takes the press with or without it. */
  onBackButtonPress?: () => void;
  afterOpen?: () => void;
  /** Once for each closing, after the content has gone. */
  afterDismiss?: () => void;
  isBackgroundBlurView?: boolean;
  /** For content that dims the screen in its own way. */
  isBackdropClear?: boolean;
  blurType?: BlurTint;
  /** Has the screen to itself: neither a later modal nor the snackbar shows above it. */
  isExclusive?: boolean;
  /** The customer has not asked for it: it takes a press only when it has shown for a while. */
  opensByItself?: boolean;
  /** Questions that open by themselves wait until it has closed. */
  isUninterrupted?: boolean;
  placement?: 'bottom' | 'center';
  'aria-label'?: string;
  children: ReactNode | ((animatedValue: ModalProgress) => ReactNode);
};
