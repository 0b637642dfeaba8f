/*
 * Opens the confirmation drawer only when all parts of the order form are valid.
 */
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

type Validity = {
  isBasketNameValid: boolean;
  isOrderAmountValid: boolean;
  isAllocationValid: boolean;
  isFrequencyValid: boolean;
};

export function useOrderPreview(validity: Validity) {
  const confirmOrderDrawerVisibility = useIsVisible();
  // One false is enough, so a field added to `Validity` counts without a change here.
  const isOrderInputInvalid = Object.values(validity).includes(false);

  return {
    confirmOrderDrawerVisibility,
    isOrderInputInvalid,
    // Being async, it turns the throw into a rejected promise, which the caller has to handle.
    async handlePreviewOrder(): Promise<void> {
      if (isOrderInputInvalid) {
        throw new AppError(FrontendErrorCodes.MissingRequiredData, {
          debugMessage: 'Investment Asset basket order input is invalid',
        });
      }
      confirmOrderDrawerVisibility.show();
    },
  };
}
