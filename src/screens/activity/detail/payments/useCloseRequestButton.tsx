import '#/domain/payments/texts';
import './texts';
import { useState } from 'react';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import {
  CancelPaymentRequestDocument,
  DeclineRequestedMoneyDocument,
} from '#/domain/payments/requests/requests.generated';

/** The bank takes either twice without harm. */
const SEND = {
  decline: (requestId: string) =>
    apolloClient.mutate({ mutation: DeclineRequestedMoneyDocument, variables: { requestId } }),
  cancel: (paymentRequestId: string) =>
    apolloClient.mutate({ mutation: CancelPaymentRequestDocument, variables: { paymentRequestId } }),
};

/** Declines a received request or cancels a sent one, after asking. The screen renders `popups`. */
export function useCloseRequestButton(action: keyof typeof SEND, id: string) {
  const t = useTranslation();
  const question = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [isLoading, setIsLoading] = useState(false);
  const label = t(`payment.request.${action}`);

  async function close() {
    question.hide();
    setIsLoading(true);
    const send = (): Promise<unknown> => SEND[action](id);
    // The second go tells what became of a first whose answer was lost.
    await send()
      .catch(send)
      .catch((error: unknown) => openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) }));
    await refetchActivitiesAndBalances();
    setIsLoading(false);
  }

  return {
    button: { label, icon: 'close', isLoading, onPress: question.show } as const,
    popups: (
      <>
        <PopupAlert
          isVisible={question.isVisible}
          title={t(`payment.request.${action}.title`)}
          description={t(`payment.request.${action}.description`)}
          primaryButton={{ label, onPress: close }}
          secondaryButton={{ label: t('common.notNow'), onPress: question.hide }}
          onCancel={question.hide}
        />
        {errorAlert}
      </>
    ),
  };
}
