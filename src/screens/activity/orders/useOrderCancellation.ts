import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

/** Asks first, and says that an order is cancelled when the bank does. */
export function useOrderCancellation<Order, Result>(submission: Submission<Order, Result>) {
  const confirmation = useIsVisible();
  const success = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const state = useSubmission(submission, {
    onDone() {
      confirmation.hide();
      success.show();
    },
    onRefused(error) {
      confirmation.hide();
      // Most likely it was carried out meanwhile, which the page should tell.
      void refetchActivitiesAndBalances();
      openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) });
    },
  });
  return { confirmation, success, errorAlert, submission: state };
}

export type OrderCancellation = Omit<ReturnType<typeof useOrderCancellation>, 'submission'> & {
  submission: Omit<ReturnType<typeof useOrderCancellation>['submission'], 'submit'>;
};
