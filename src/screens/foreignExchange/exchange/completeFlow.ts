import { NavigationService } from '#/core/navigation/NavigationService';

export type CompletionOptions = {
  popToTopOnComplete?: boolean;
  skipSuccessScreen?: boolean;
  onCompleteFlow?: () => void;
};

/** A callback travels as a route parameter, and a reload in the browser turns it into a text. */
export const callbackOf = (value: unknown) => (typeof value === 'function' ? () => void value() : undefined);

/** How every kind of order ends. `showResult` replaces the screen with the result. */
export function completeFlow(
  options: CompletionOptions,
  showResult: (onClose: (() => void) | undefined) => void,
): void {
  const onClose = callbackOf(options.onCompleteFlow);
  if (options.popToTopOnComplete) NavigationService.popToFlowStart();
  if (options.skipSuccessScreen) onClose?.();
  else showResult(onClose);
}
