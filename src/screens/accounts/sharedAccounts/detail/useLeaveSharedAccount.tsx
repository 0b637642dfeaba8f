import '../texts';
import { useEffect, useRef } from 'react';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { GQLError } from '#/core/errors/GQLError';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { forget } from '#/core/graphql/changeList';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { refreshSharedAccounts } from '../model/useSharedAccounts';
import { LeaveSharedAccountDocument } from '../sharedAccounts.generated';

export function useLeaveSharedAccount(sharedAccountId: string, account: string) {
  const t = useTranslation();
  const question = useIsVisible();
  const runInFront = useRunInFront();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { submit, isSubmitting } = useSubmitOnce(
    () => apolloClient.mutate({ mutation: LeaveSharedAccountDocument, variables: { sharedAccountId } }),
    { isRefusal: (error) => error instanceof GQLError },
  );

  const hasLeft = useRef(false);
  // Not before this page closes, which shows it.
  useEffect(
    () => () => {
      if (hasLeft.current) forget(apolloClient.cache, { __typename: 'SharedAccount', id: sharedAccountId });
    },
    [sharedAccountId],
  );

  async function leave() {
    try {
      const { data } = await submit(undefined);
      question.hide();
      if (!data) return openErrorAlert();
      hasLeft.current = true;
      // The list is read only now: this screen shows an account that would not be in it.
      runInFront(NavigationService.goBack);
      void refreshSharedAccounts();
    } catch (error) {
      question.hide();
      openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) });
    }
  }

  return {
    leaveButton: { label: t('accounts.sharedAccount.leave'), onPress: question.show },
    leaveDialogs: (
      <>
        <PopupAlert
          isVisible={question.isVisible}
          isLoading={isSubmitting}
          title={t('accounts.sharedAccount.leave.question', { account })}
          description={t('accounts.sharedAccount.leave.description')}
          primaryButton={{ label: t('accounts.sharedAccount.leave.confirm'), onPress: leave }}
          secondaryButton={{ label: t('common.cta.cancel'), onPress: question.hide }}
          onCancel={question.hide}
        />
        {errorAlert}
      </>
    ),
  };
}
