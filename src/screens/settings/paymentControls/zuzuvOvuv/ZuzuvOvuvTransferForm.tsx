/*
 * Takes a transfer from the typed amount through a confirmation to a success message. The next
 * button opens the confirmation, confirming hands the order to the submission, and the outcome
 * either replaces the confirmation with the success modal or opens an error alert. The direction
 * picks the mutation, the texts, the icon and the order of the two accounts. The amount and the
 * visibility of both modals are local state, so a parent has to keep the form mounted until the
 * success modal closes.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import { Amount } from '#/components/amount/Amount';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { PageNote } from '#/components/groundPage/PageNote';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { TopNavBarProps } from '#/designKit/topNavBar/types';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { PayingAccountCard } from '#/domain/accounts/pickers/PayingAccountCard';
import { ConfirmationKeyTitles } from '#/domain/payments/transfers/confirmation/confirmationRows';
import { SuccessModal } from './SuccessModal';
import { lockFunds, releaseFunds } from './zuzuvOvuvTransfers';
import '#/domain/accounts/pickers/texts';
import '../texts';

export type FlowBar = Pick<TopNavBarProps, 'leftComponent' | 'progress'>;

type Props = {
  /**
   * Also part of the text keys, so each value needs its own title, description and confirm texts.
   */
  direction: 'lockFunds' | 'release';
  accountId: string;
  currency: CurrencyCode;
  /**
   * What the source account holds: the main account for lockFunds, the locked one for release.
   */
  available: number;
  minimum?: number;
  bar?: FlowBar;
  /** Stands above the amount. */
  children?: ReactNode;
  /** Stands in the confirmation, which cannot be sent until `isAgreed`. */
  disclaimer?: ReactNode;
  isAgreed?: boolean;
};

/** Moves money between the main account and the locked one, either way. */
export function ZuzuvOvuvTransferForm(props: Props) {
  const { direction, accountId, currency, available, minimum = 0, bar, children, disclaimer, isAgreed = true } = props;
  const t = useTranslation();
  const confirmation = useIsVisible();
  const success = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [amount, setAmount] = useState<number>();
  const money = (figure: number) => amountWithCurrency(figure, currency);

  const submission = useSubmission(direction === 'lockFunds' ? lockFunds : releaseFunds, {
    onDone() {
      confirmation.hide();
      // Without this the old amount could be sent again, and it would be measured against the
      // reduced balance: after 80 of 100 has gone, 20 is left and 80 would show as too much.
      setAmount(undefined);
      success.show();
    },
    // The confirmation and the amount are left as they are, so the customer can try again or
    // change the order.
    onRefused: ({ errorCode }) => openErrorAlert({ errorCodeToTranslate: errorCode }),
  });

  function onConfirm() {
    // The next button already blocks an empty or zero amount; this check also narrows the type to
    // a number.
    if (amount) submission.submit({ accountId, currency, amount });
  }

  function leave() {
    // Once the success modal is hidden, a further close is ignored, so it cannot go back a second
    // screen.
    if (!success.isVisible) return;
    success.hide();
    NavigationService.goBack();
  }

  // No error for an empty amount or for one that equals the balance. With 100 available, 100
  // passes and 101 is refused.
  function getError() {
    // While the order is out, the balance may already be without it.
    if (!amount || submission.isSubmitting || amount <= available) return undefined;
    return t('settings.paymentFeature.zuzuvOvuv.tooMuch', { amount: money(available) });
  }

  const names = [getAccountName(t, { __typename: 'MainAccount' }), t('accounts.accountItem.zuzuvOvuv')];
  // The names are listed in the lockFunds order, so a release turns them round. reverse changes
  // its array in place, hence the copy.
  const [from = '', to = ''] = direction === 'lockFunds' ? names : [...names].reverse();

  // Next needs a non-zero amount from the minimum up to the balance: with a minimum of 50 and 200
  // available, 50 to 200 pass. The confirmation gives way while the submission has a page of its
  // own, but its visible flag stays set, so it returns if that page goes away before the order is
  // done.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={() => NavigationService.goBack()}
      headline={<Amount fontSize="l" amount={amount} currencyLabel={currency} />}
    >
      <GroundPage {...bar}>
        <StepTemplate
          primaryBtn={{
            label: t('common.cta.next'),
            isDisabled: !amount || amount < minimum || Boolean(getError()),
            onPress: confirmation.show,
          }}
        >
          <PageHeading
            title={t(`settings.paymentFeature.zuzuvOvuv.${direction}.title`)}
            description={t(`settings.paymentFeature.zuzuvOvuv.${direction}.description`)}
          />
          {children}
          <HeadlineAmountInput
            label={t(ConfirmationKeyTitles.AMOUNT)}
            currency={currency}
            value={amount}
            onChange={setAmount}
            errorMessage={getError()}
          />
          {minimum > 0 && (
            <PageNote
              isVisible
              type={amount && amount < minimum ? 'yellow' : 'blue'}
              description={t('settings.paymentFeature.zuzuvOvuv.minimum', { amount: money(minimum) })}
            />
          )}
          <PayingAccountCard
            icon={direction === 'lockFunds' ? 'wallet' : 'lockOn'}
            name={from}
            available={money(available)}
          />
        </StepTemplate>
      </GroundPage>
      <KeyValueMenuModal
        cancelLabel={t('common.cta.cancel')}
        isVisible={confirmation.isVisible && !submission.page}
        isLoading={submission.isSubmitting}
        onClose={confirmation.hide}
        menuTitle={t(`settings.paymentFeature.zuzuvOvuv.${direction}.confirm`)}
        keyValues={[
          { keyTitle: t(ConfirmationKeyTitles.FROM), value: from },
          { keyTitle: t(ConfirmationKeyTitles.TO), value: to },
          { keyTitle: t(ConfirmationKeyTitles.AMOUNT), value: money(amount ?? 0), bottomComponent: disclaimer },
        ]}
        primaryButton={{ label: t('common.cta.confirm'), isDisabled: !isAgreed, onPress: onConfirm }}
      />
      <SuccessModal isVisible={success.isVisible} onClose={leave} direction={direction} />
      {errorAlert}
    </SubmissionFrame>
  );
}
