/*
 * Shows how the opening of an account with a loan ended. The payload's type picks the approved
 * page or one of the plain results, and a route parameter switches to the success page once the
 * loan is paid out. From the approved page the customer goes on to the debts screen after an
 * eligibility check, or postpones the loan, which is sent to the server without waiting for the
 * answer. The outer component also tells the store when it mounts and unmounts.
 */
import './texts';
import { useEffect } from 'react';
import { inHkd } from '#/components/numbers/inHkd';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { onboardingSuccessScreenMounted, onboardingSuccessScreenUnmount } from '../success/successActions';
import { InstantLoanLaterDrawer } from './InstantLoanLaterDrawer';
import { InfoLine, InfoLines, LoanOnboardingContentTemplate } from './LoanOnboardingContentTemplate';
import { LoanOnboardingSuccessScreen } from './LoanOnboardingSuccessScreen';
import { PostponeOnboardingLoanDocument } from './onboardingLoan.generated';
import { useLoanOnboardingEligibility } from './useLoanOnboardingEligibility';
import {
  type Approved,
  type OpenedAccount,
  type PostLoanOnboardingPayload,
  usePostLoanOnboarding,
  type WantedLoan,
} from './usePostLoanOnboarding';

/**
 * For failures that do not stop the customer, or that get an alert of their own.
 */
const warn = (error: unknown) => Logger.warn(error, {}, { squad: Squad.LENDING, journey: Journey.POST_ONBOARDING });

/**
 * Without an account number its line is left out, whereas a missing or empty card number keeps its
 * line and says that the card is on its way.
 */
function AccountLines({ accountNumber, cardNumber, isMetalCard }: OpenedAccount) {
  const t = useTranslation();
  return (
    <>
      {accountNumber ? <InfoLine label={t('loanOnCard.loanOnboarding.accountNumber')} value={accountNumber} /> : null}
      <InfoLine
        label={t(isMetalCard ? 'loanOnCard.loanOnboarding.metalCardNumber' : 'loanOnCard.loanOnboarding.cardNumber')}
        value={cardNumber || t('loanOnCard.loanOnboarding.cardOnItsWay')}
      />
    </>
  );
}

function LoanLines({ loanAmount, loanTenor }: WantedLoan) {
  const t = useTranslation();
  // An amount of 0 drops the whole card, so no loan of zero is shown.
  if (loanAmount === 0) return null;
  return (
    <InfoLines>
      <InfoLine label={t('loanOnCard.loanOnboarding.loanAmount')} value={inHkd(loanAmount)} />
      <InfoLine
        label={t('loanOnCard.loanOnboarding.loanTenor')}
        value={t('loanOnCard.loanOnboarding.months', { count: loanTenor })}
      />
    </InfoLines>
  );
}

function PostLoanOnboardingCreditApproved(approved: Approved) {
  const t = useTranslation();
  const laterDrawer = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { getIsEligibleForCashLoan, isLoading } = useLoanOnboardingEligibility();
  const limitLabel = t('loanOnCard.loanOnboarding.creditLimit');

  // Closes the drawer and moves on at once; a failed mutation is only logged. Both the drawer's
  // confirmation and the alert for customers who are not eligible end here.
  function postpone() {
    laterDrawer.hide();
    // Home calls the loan to mind while it waits.
    apolloClient
      .mutate({
        mutation: PostponeOnboardingLoanDocument,
        // With no optimistic response, this runs only after the server has answered, so a failed
        // request leaves the cached application alone. Once the field is evicted, a later read
        // that looks in the cache first has to fetch it again.
        update: (cache) => void cache.evict({ fieldName: 'findLatestLoanOnboardingApplicationV3' }),
      })
      .catch(warn);
    approved.onPressDone();
  }

  // Not being eligible is an ordinary answer: the alert's button postpones the loan, as if the
  // customer had chosen to take it later.
  function goOn(isEligible: boolean) {
    if (isEligible) return NavigationService.navigateWithParams(Routes.LoanOnboardingSecuredDebtScreen);
    openErrorAlert({
      title: t('loanOnCard.loanOnboarding.notEligible.title'),
      description: t('loanOnCard.loanOnboarding.notEligible.description'),
      primaryButton: { label: t('common.cta.gotIt'), onPress: postpone },
    });
  }

  // A check that failed says nothing about eligibility, so the loan is not postponed and the
  // customer stays on the page, free to press the button again.
  function explainFailure(error: unknown) {
    warn(error);
    openErrorAlert({ errorCodeToTranslate: GqlErrorCodes.UnknownError });
  }

  const explainLimit = () =>
    openErrorAlert({ title: limitLabel, description: t('loanOnCard.loanOnboarding.creditLimitInfo') });

  return (
    <LoanOnboardingContentTemplate
      theme="withFooter"
      image="cardSuccessfulPageCardActivated"
      title={t('loanOnCard.loanOnboarding.approved.title')}
      description={t('loanOnCard.loanOnboarding.approved.description')}
      primaryBtn={{
        label: t('loanOnCard.loanOnboarding.approved.continue'),
        isLoading,
        // With both handlers in one then, explainFailure gets only a failed check and not an error
        // thrown by goOn.
        onPress: () => void getIsEligibleForCashLoan().then(goOn, explainFailure),
      }}
      tertiaryBtn={{ label: t('loanOnCard.loanOnboarding.approved.later'), onPress: laterDrawer.show }}
    >
      <InfoLines>
        <AccountLines {...approved} />
        <InfoLine label={limitLabel} value={inHkd(approved.creditLimit)} onIconPress={explainLimit} />
      </InfoLines>
      <LoanLines {...approved} />
      <InstantLoanLaterDrawer isVisible={laterDrawer.isVisible} onDismiss={laterDrawer.hide} onPress={postpone} />
      {errorAlert}
    </LoanOnboardingContentTemplate>
  );
}

/**
 * Covers the types that remain once approved is dealt with, so a new payload type without a
 * picture fails to compile at the lookup below.
 */
const PICTURES = { declined: 'sorry', verify: 'creditApplyUnknown', pending: 'waiting2' } as const;

/**
 * The early return narrows the type, and the same word then selects the picture and the texts:
 * verify gives creditApplyUnknown and loanOnCard.loanOnboarding.verify.title. Only pending lists
 * the loan; the others list the account and card.
 */
export function PostLoanOnboardingResult(payload: PostLoanOnboardingPayload) {
  const t = useTranslation();
  if (payload.type === 'approved') return <PostLoanOnboardingCreditApproved {...payload} />;
  return (
    <LoanOnboardingContentTemplate
      theme="withoutFooter"
      image={PICTURES[payload.type]}
      title={t(`loanOnCard.loanOnboarding.${payload.type}.title`)}
      description={t(`loanOnCard.loanOnboarding.${payload.type}.description`)}
      primaryBtn={{ label: t('common.cta.done'), onPress: payload.onPressDone }}
    >
      {payload.type === 'pending' ? (
        <LoanLines {...payload} />
      ) : (
        <InfoLines>
          <AccountLines {...payload} />
        </InfoLines>
      )}
    </LoanOnboardingContentTemplate>
  );
}

export function PostLoanOnboarding({ route }: ScreenProps<'PostLoanOnboarding'>) {
  const dispatch = useTypedDispatch();
  const { payload } = usePostLoanOnboarding();

  useEffect(() => {
    // Reading the flag inside a thunk avoids subscribing to it, so a later change neither renders
    // this component nor repeats the effect.
    dispatch((_, getState) => {
      // The approval of the credit leads here a second time, and that is no new account.
      if (getState().app.showOnboardingSuccessScreen) dispatch(onboardingSuccessScreenMounted()).catch(warn);
    });
    // Sent on unmounting whether or not the mounted action was.
    return () => dispatch(onboardingSuccessScreenUnmount());
  }, [dispatch]);

  // The parameter is set when LoanOnboardingSecuredDebtScreen pops back here after an approved
  // loan; an entry without parameters shows the result.
  return route.params?.isLoanPaidOut ? <LoanOnboardingSuccessScreen /> : <PostLoanOnboardingResult {...payload} />;
}
