import { use, useEffect, useRef } from 'react';
import { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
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

  // The numbers leave the store with the page, and a late answer must not bring them back.
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  const readAgain = () => dispatch(fetchAccountAndCardNumber(() => isMounted.current));

  // The page may open at a later login, and the card may be made while it is shown.
  usePollWhileShown(readAgain, 10_000, {
    skip: Boolean(mainAccountNumber && mainCardNumber),
    startsAtOnce: true,
  });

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
    readAgain,
  };
}
