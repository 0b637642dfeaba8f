/*
 * Polls the customer's main account and moves the signup on as soon as that account is open,
 * showing a loading wheel until then. The query result drives both the polling and the step
 * forward, so the page needs no button.
 */
import { useEffect, useEffectEvent } from 'react';
import { AccountStatus } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { useMainAccountQuery } from '#/domain/accounts/accounts.generated';
import { InvestmentUserInputTemplate } from '../../profile/inputs/InvestmentUserInputTemplate';
import { continueToNextStateWithoutSideEffects } from '../flow/movement';
import '../texts';

const POLL_INTERVAL = 5000;

/** Waits for the bank account, without which no investment account can be opened. */
export function OnboardingLoadingCustomerData() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // `network-only` keeps a status cached earlier from deciding the first answer.
  const { data, refetch } = useMainAccountQuery({ fetchPolicy: 'network-only' });
  // No data yet, or no main account, counts as not open, so the waiting simply goes on.
  const isAccountOpen = data?.customer.mainAccount?.status === AccountStatus.AccountStatusOpen;
  usePollWhileShown(refetch, POLL_INTERVAL, { skip: isAccountOpen });

  // An effect event keeps `dispatch` out of the dependencies below. The effect then runs when
  // `isAccountOpen` changes and not after each poll that brings the same status.
  const goOn = useEffectEvent(() => dispatch(continueToNextStateWithoutSideEffects()));
  useEffect(() => {
    if (isAccountOpen) goOn();
  }, [isAccountOpen]);

  return (
    <InvestmentUserInputTemplate
      centerVertically
      imageComponent={<LoadingWheel size={56} />}
      title={t('investments.onboarding.loading.title')}
      description={t('investments.onboarding.loading.description')}
    />
  );
}
