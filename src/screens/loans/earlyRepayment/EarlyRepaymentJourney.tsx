import './texts';
import { type ReactNode, useState } from 'react';
import { Amount } from '#/components/amount/Amount';
import type { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import type { EarlyRepaymentParams } from '../borrowingFeature';
import { useEarlyRepaymentMoreMenu } from '../menus/loanMenus';
import { ConfirmRepaymentModal } from './ConfirmRepaymentModal';
import { EarlyRepaymentError } from './EarlyRepaymentError';
import { EarlyRepaymentExplanation } from './EarlyRepaymentExplanation';
import { EarlyRepaymentPending, type PendingLook } from './EarlyRepaymentPending';
import type { EarlyRepaymentFragment } from './earlyRepayment.generated';
import { canCustomerMend } from './LoanServicingErrors';
import { type RepaymentMethod, RepaymentMethods } from './RepaymentMethods';
import { toRepaymentAmounts, useEarlyRepaymentQuote } from './useEarlyRepaymentQuote';
import { useLoanClosure } from './useLoanClosure';
import { useRepayEarly } from './useRepayEarly';

type Props = EarlyRepaymentParams & { look: PendingLook; faqTag?: FaqMainTags; children?: ReactNode };

/** From today's amount to the closed loan, for every kind. `children` stand under the explanation. */
export function EarlyRepaymentJourney({ locId, name, transactionCurrency, look, faqTag, children }: Props) {
  const t = useTranslation();
  const quote = useEarlyRepaymentQuote(locId);
  const menu = useEarlyRepaymentMoreMenu();
  const modal = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [method, setMethod] = useState<RepaymentMethod>('main');
  const [outcome, setOutcome] = useState<EarlyRepaymentFragment | 'failed'>();
  const closure = useLoanClosure(locId, look.category !== undefined, typeof outcome === 'object');

  const submission = useRepayEarly({
    onDone: setOutcome,
    onRefused({ errorCode }) {
      modal.hide();
      if (!canCustomerMend(errorCode)) return setOutcome('failed');
      openErrorAlert({ errorCodeToTranslate: errorCode });
      void quote.refetch();
    },
  });

  function confirm() {
    if (!quote.data || submission.isSubmitting) return;
    const { mainAccountId, totalAmount } = quote.data;
    closure.awaitClosure();
    submission.submit({ locId, totalAmount, fromAccountId: method === 'main' ? mainAccountId : undefined });
  }

  if (outcome === 'failed' || (outcome && closure.isRejected)) return <EarlyRepaymentError />;
  if (outcome) {
    return (
      <EarlyRepaymentPending
        {...toRepaymentAmounts(outcome)}
        look={look}
        name={name}
        transactionCurrency={transactionCurrency}
        repaidDate={outcome.requestedAt}
        isClosed={closure.isClosed}
        onDonePress={NavigationService.goBack}
      />
    );
  }

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={NavigationService.goBack}
      headline={
        quote.data && <Amount fontSize="l" amount={quote.data.totalAmount} currencyLabel={transactionCurrency} />
      }
    >
      {quote.isLoading && <FullscreenLoadingWheel withNavbar />}
      {!quote.isLoading && !quote.data && <FullscreenError withNavbar refetch={quote.refetch} />}
      {!quote.isLoading && quote.data && (
        <>
          <TopNavBar
            leftComponent={CloseButtonProps}
            centerComponent={t('lending.earlyRepayment.title')}
            rightComponent={{ icon: 'moreHz', onPress: menu.showMoreMenu }}
            headerBackgroundColor={Colors.Primary.white}
          />
          <UserInputTemplate
            useDefaultVerticalPadding={false}
            primaryBtn={{ label: t('common.cta.next'), onPress: modal.show }}
          >
            <EarlyRepaymentExplanation name={name} currency={transactionCurrency} quote={quote.data} faqTag={faqTag}>
              <RepaymentMethods selected={method} onSelect={setMethod} />
              {children}
            </EarlyRepaymentExplanation>
          </UserInputTemplate>
        </>
      )}
      <ConfirmRepaymentModal
        isVisible={modal.isVisible && !submission.page}
        isSubmitting={submission.isSubmitting}
        quote={quote}
        currency={transactionCurrency}
        method={method}
        onConfirm={confirm}
        onClose={modal.hide}
      />
      {menu.modalComponent}
      {errorAlert}
    </SubmissionFrame>
  );
}
