import '../texts';
import { useEffect, useRef, useState } from 'react';
import { AppError } from '#/core/errors/AppError';
import { alertCustomer } from '#/core/errors/alertCustomer';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { forget } from '#/core/graphql/changeList';
import { GqlErrorCodes, StakeholderStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { settleDeed } from '#/core/submission/repeatIfUnanswered';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { DependentsNote } from '#/domain/offboarding/DependentsNote';
import { refreshSharedAccounts } from '../model/useSharedAccounts';
import {
  LeaveSharedAccountDocument,
  SharedAccountsToLeaveDocument,
  type SharedAccountsToLeaveQuery,
} from '../sharedAccounts.generated';

type AccountToLeave = NonNullable<SharedAccountsToLeaveQuery['customer']['sharedAccounts']>[number];

export function useLeaveSharedAccount(sharedAccountId: string) {
  const t = useTranslation();
  const locale = useLocale();
  const question = useIsVisible();
  const runInFront = useRunInFront();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [isAsking, setIsAsking] = useState(false);
  const [account, setAccount] = useState<AccountToLeave>();
  const members = account?.stakeholders.filter(({ status }) => status === StakeholderStatus.Joined) ?? [];
  const wasLast = members.length === 1;
  const { submit, isSubmitting } = useSubmitOnce(() =>
    settleDeed(() =>
      apolloClient.mutate({ mutation: LeaveSharedAccountDocument, variables: { sharedAccountId, wasLast } }),
    ),
  );

  const hasLeft = useRef(false);
  // Not before this page closes, which shows it.
  useEffect(
    () => () => {
      if (hasLeft.current) forget(apolloClient.cache, { __typename: 'SharedAccount', id: sharedAccountId });
    },
    [sharedAccountId],
  );

  /** Who gets the money, and what ends, is the bank's to say at this moment. */
  async function ask() {
    setIsAsking(true);
    try {
      const query = {
        query: SharedAccountsToLeaveDocument,
        variables: { locale },
        fetchPolicy: 'network-only',
      } as const;
      const { data } = await apolloClient.query(query);
      const found = data?.customer.sharedAccounts?.find(({ id }) => id === sharedAccountId);
      setAccount(found);
      if (found) runInFront(question.show);
      // It was left on another phone, so this page closes, and an alert of its own with it.
      else alertCustomer(new AppError(GqlErrorCodes.Forbidden));
    } catch (error) {
      openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) });
    }
    setIsAsking(false);
  }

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
      // Somebody may have joined.
      void refreshSharedAccounts();
    }
  }

  return {
    leaveButton: { label: t('accounts.sharedAccount.leave'), isLoading: isAsking, onPress: ask },
    leaveDialogs: (
      <>
        <PopupAlert
          isVisible={question.isVisible}
          isLoading={isSubmitting}
          title={t('accounts.sharedAccount.leave.question', { account: account?.name ?? '' })}
          description={t(`accounts.sharedAccount.leave.${wasLast ? 'last' : 'description'}`)}
          primaryButton={{ label: t('accounts.sharedAccount.leave.confirm'), onPress: leave }}
          secondaryButton={{ label: t('common.cta.cancel'), onPress: question.hide }}
          onCancel={question.hide}
        >
          {account?.dependents.length ? <DependentsNote dependents={account.dependents} /> : null}
        </PopupAlert>
        {errorAlert}
      </>
    ),
  };
}
