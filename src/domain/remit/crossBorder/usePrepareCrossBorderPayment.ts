/*
 * Runs the cross-border preparation for one input and gives its result, or undefined after a
 * failure. An answer without data is turned into an error, so it takes the same path as a rejected
 * request: both reach `onError` with the phone number that was looked up.
 */
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import type { PrepareCrossBorderPaymentInput } from '#/core/graphql/schema.generated';
import type { CustomErrorActions, HandleError } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { usePrepareCrossBorderPaymentMutation } from './crossBorder.generated';

export function usePrepareCrossBorderPayment(onError: HandleError, customErrorActions?: CustomErrorActions) {
  const [prepare, { loading }] = usePrepareCrossBorderPaymentMutation();

  // Throws on failure. Callers go through the wrapper below, which reports the error and settles
  // with undefined.
  async function lookUp(input: PrepareCrossBorderPaymentInput) {
    const { data } = await prepare({ variables: { input } });
    if (data) return data.prepareCrossBorderPayment;
    throw new AppError(FrontendErrorCodes.MissingRequiredData, {
      debugMessage: 'Failed to prepare transfer to external customer',
    });
  }

  /** Nothing after a failure, which is reported. */
  const prepareCrossBorderPayment = (input: PrepareCrossBorderPaymentInput) =>
    lookUp(input).catch(
      (error: unknown) => void onError({ error, identifier: { phoneNumber: input.phoneNumber }, customErrorActions }),
    );

  return { prepareCrossBorderPayment, isLoading: loading };
}
