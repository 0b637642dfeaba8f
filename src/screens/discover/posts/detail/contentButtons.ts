/*
 * Prepares what the content says of a post's buttons: the record for a button, and the place for
 * sharing.
 */
import type { ButtonRecord } from '#/designKit/button/types';

interface ButtonDescriptor {
  readonly text?: string | null;
  readonly onPress?: () => void;
  readonly url?: string | null;
  readonly isDisabled?: boolean;
  readonly isLoading?: boolean;
}

/** Nothing for a button without a text, or with nowhere to lead. */
export function getButtonType(
  button: ButtonDescriptor | null | undefined,
  testID: string,
  openUrl: (url: string) => () => void,
): ButtonRecord | undefined {
  if (!button?.text) return undefined;
  // A handler goes before the url, so a button that has both does not open the link.
  const onPress = button.onPress ?? (button.url ? openUrl(button.url) : undefined);
  return onPress && { label: button.text, onPress, isDisabled: button.isDisabled, isLoading: button.isLoading, testID };
}

type SharePosition = 'TOP' | 'BOTH';

/**
 * Anything but the exact text BOTH, a missing value included, means TOP.
 */
export const getSharePosition = (position: string | null | undefined): SharePosition =>
  position === 'BOTH' ? 'BOTH' : 'TOP';
