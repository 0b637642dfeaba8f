import '../../ramplet/texts';
import { useState } from 'react';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { useMilesMembershipQuery } from '#/domain/deposits/newFunds/enrolments.generated';

/** Miles need a membership to go to. */
export function useMilesMembership() {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { data, isLoading, hasError, refetch } = useQueryState(
    useMilesMembershipQuery({ fetchPolicy: 'network-only' }),
    ({ zephyrMembershipV2 }) => zephyrMembershipV2,
  );
  const [isAskedAgain, setIsAskedAgain] = useState(false);
  useRefetchOnReturn(refetch);

  /** Without a membership, the customer is led to link one and then comes back. */
  function isReady(): boolean {
    if (data) return true;
    if (hasError || isLoading) {
      setIsAskedAgain(true);
      refetch();
      openErrorAlert({
        title: t('accounts.newFunds.registration.milesError.title'),
        description: t('accounts.newFunds.registration.milesError.description'),
      });
    } else {
      NavigationService.navigateWithParams(Routes.ZephyrAddAccountForCampaignEnrollScreen, { goBackOnSuccess: true });
    }
    return false;
  }

  // A new try goes on behind the form, which keeps what the customer has entered.
  return { isReady, isLoading: isLoading && !isAskedAgain, errorAlert };
}
