import { use } from 'react';
import { usePolling } from '#/components/hooks/usePolling';
import { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { isCreditApplicationStatusSubmitted, parseLatestCreditApplication } from '#/domain/credit/creditApplications';
import { PostOnboardingContext } from '#/domain/onboarding/success/PostOnboardingContext';
import { fetchAccountAndCardNumber } from '../outcome/fetchAccountAndCardNumber';
import { useAccountAndCardNumberQuery } from '../outcome/outcome.generated';

/** What the first page after the opening shows, whichever journey led to it. */
export function usePostOnboardingBase() {
  const dispatch = useTypedDispatch();
  const { onNextPostOnboardingStep } = use(PostOnboardingContext);
  const { creditStatus, creditLimit, creditLimitAfterCardActivation } = useTypedSelector(({ credit }) => credit);
  const mainAccountNumber = useTypedSelector(({ deposits }) => deposits.mainAccountNumber);
  const mainCardNumber = useTypedSelector(({ cards }) => cards.mainCardNumber);
  const { data } = useAccountAndCardNumberQuery();
  const status = parseLatestCreditApplication(data?.customer.creditAccountApplications)?.status;

  // The page may open at a later login, and the card may be made while it is shown.
  usePolling((isShown) => dispatch(fetchAccountAndCardNumber(isShown)), 10_000, !mainAccountNumber || !mainCardNumber);

  return {
    creditStatus,
    creditLimit,
    creditLimitAfterCardActivation,
    isCreditPending: status !== undefined && isCreditApplicationStatusSubmitted(status),
    isCreditApplicationInVerify: status === AccountApplicationStatus.Verify,
    isMetalCard: data?.accountAndCardNumber.isMetalCard ?? false,
    accountNumber: mainAccountNumber?.match(/.{1,3}/g)?.join('-') ?? '',
    cardNumber: mainCardNumber?.match(/.{1,4}/g)?.join(' ') ?? '',
    mainCardNumber,
    onPressDone: onNextPostOnboardingStep,
  };
}
