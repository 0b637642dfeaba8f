import { NavigationService } from '#/core/navigation/NavigationService';

export type CompletionOptions = {
  popToTopOnComplete?: boolean;
  skipSuccessScreen?: boolean;
  onCompleteFlow?: () => void;
};

/** A callback travels as a route parameter, and a reload in the browser turns it into a text. */
export const callbackOf = (value: unknown) => (typeof value === 'function' ? () => void value() : undefined);

/**
 * How every kind of order ends. `showResult` replaces the screen with the result. Only money that is there already
 * (`isExchanged`) speaks for itself; of any other order the customer reads what becomes of it.
 */
export function completeFlow(
  options: CompletionOptions,
  showResult: (onClose: (() => void) | undefined) => void,
  isExchanged = false,
): void {
  const onClose = callbackOf(options.onCompleteFlow);
  if (options.popToTopOnComplete) NavigationService.popToFlowStart();
  if (!options.skipSuccessScreen) showResult(onClose);
  else if (isExchanged) onClose?.();
  // The callback would leave the flow, which the result does by itself.
  else showResult(undefined);
}
