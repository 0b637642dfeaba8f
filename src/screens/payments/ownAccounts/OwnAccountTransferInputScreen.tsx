/*
 * Takes the amount for a transfer between two own accounts, has it confirmed and sends it. The
 * screen uses the route's accounts only as keys: it looks both up in OwnAccountsContext, so that
 * names and balances are those of the loaded data, and passes them to TransferForm. There the
 * review button opens a modal, the modal's confirm button submits the order, and the outcome leads
 * to the confirmation page or the fail page.
 */
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import './texts';
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { CalculatorInput } from '#/components/calculator/CalculatorInput';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { amountWithCurrency, formatCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { transferBetweenOwnAccounts } from '#/domain/payments/ownAccounts/transferBetweenOwnAccounts';
import { AccountPair } from './AccountPair';
import { findAccount, type OwnAccount } from './accountSections';
import { OwnAccountsContext } from './OwnAccountsContext';

/**
 * The first match wins, and three of the tests come before the one for a shared target: from an
 * investment account to a shared one gives 'fromInvestment', not 'toShared'. The result is the
 * last part of a text key under payment.transferMoney.disclaimer, so a new value needs a text
 * there.
 */
function getDisclaimer(from: OwnAccount, to: OwnAccount) {
  if (from.kind === 'bonusInterest') return 'bonusInterest';
  if (from.kind === 'investment') return 'fromInvestment';
  if (to.kind === 'investment') return 'toInvestment';
  return to.kind === 'shared' ? 'toShared' : 'general';
}

export function OwnAccountTransferInputScreen({ route }: ScreenProps<'OwnAccountTransferInput'>) {
  const t = useTranslation();
  const sections = use(OwnAccountsContext);
  // Looked up again on each render. When the context gets new balances, the form receives them as
  // props and keeps the typed amount in its own state.
  const [from, to] = [findAccount(sections, route.params.from), findAccount(sections, route.params.to)];

  // It was closed, or left, on a page above.
  if (!from || !to) {
    return (
      <FullscreenError
        withNavbar
        title={t('payment.transferMoney.input.gone.title')}
        description={t('payment.transferMoney.input.gone.description')}
      />
    );
  }
  const { amount, onConfirmationComplete } = route.params;
  return <TransferForm from={from} to={to} initialAmount={amount} onConfirmationComplete={onConfirmationComplete} />;
}

/**
 * Kept apart from the screen so that its hooks run only once both accounts are found; hooks can't
 * follow the early return above.
 */
function TransferForm({
  from,
  to,
  initialAmount = 0,
  onConfirmationComplete,
}: {
  from: OwnAccount;
  to: OwnAccount;
  initialAmount?: number;
  onConfirmationComplete?: () => void;
}) {
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();
  const review = useIsVisible();
  // The initial value is read on mount only, so a later change of the prop doesn't overwrite what
  // was typed. The default of 0 leaves the review button disabled until an amount is entered.
  const [amount, setAmount] = useState(initialAmount);
  // The pages that choose the accounts pair only those in the same currency, so the source's
  // currency serves for both sides.
  const { currency } = from;

  const submission = useSubmission(transferBetweenOwnAccounts, {
    onDone(transfer, order) {
      review.hide();
      // Replaces this page instead of adding to it, so that going back from the result doesn't
      // lead to a form whose money has already moved. The amount is taken from the order that was
      // sent, not from the field.
      NavigationService.replace(Routes.OwnAccountTransferConfirmation, {
        transfer,
        amount: order.amount,
        currency,
        fromName: from.name,
        toName: to.name,
        onConfirmationComplete,
      });
    },
    onRefused({ errorCode }, order) {
      review.hide();
      // Opened on top of the form, which stays below with its amount for another try.
      NavigationService.navigateWithParams(Routes.OwnAccountTransferFail, { errorCode, amount: order.amount });
    },
  });

  // While the order is out, the balance may already be without it.
  const isTooMuch = amount > from.balance && !submission.isSubmitting;
  const disclaimer = getDisclaimer(from, to);

  // Review needs an amount above 0 and within the balance: with 500 in the account, 500 passes,
  // while 501 disables the button and shows the tooMuch text. With a balance of 0, moving
  // everything sets 0, which doesn't pass either. The modal needs both review.isVisible and no
  // submission.page, so it gives way as soon as the submission has a page to show.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={leaveFlow}
      headline={
        <Amount
          fontSize="l"
          amount={amount}
          currencyLabel={currency}
          amountFormatter={(value) => formatCurrency(value, currency)}
        />
      }
    >
      <TopNavBar leftComponent={BackButtonProps} />
      <UserInputTemplate
        title={t('payment.transferMoney.input.title')}
        primaryBtn={{
          label: t('payment.transferMoney.input.review'),
          isDisabled: amount <= 0 || isTooMuch,
          onPress: review.show,
        }}
      >
        <View style={styles.form}>
          <AccountPair from={from} to={to} />
          <NoteCard
            isVisible
            type={disclaimer === 'bonusInterest' ? 'yellow' : 'blue'}
            description={t(`payment.transferMoney.disclaimer.${disclaimer}`)}
          />
          <View style={styles.amount}>
            <FieldGroup>
              <CalculatorInput
                label={t('payment.transferMoney.input.amount')}
                amount={amount}
                currency={currency}
                maxAmount={Math.max(from.balance, 0)}
                onChangeAmount={setAmount}
                errorMessage={
                  isTooMuch
                    ? t('payment.transferMoney.input.tooMuch', { balance: amountWithCurrency(from.balance, currency) })
                    : undefined
                }
              />
            </FieldGroup>
          </View>
          <View style={styles.all}>
            <Button
              type="tertiary"
              size="SM"
              label={t('payment.transferMoney.input.all')}
              onPress={() => setAmount(from.balance)}
            />
          </View>
        </View>
      </UserInputTemplate>
      <KeyValueMenuModal
        cancelLabel={t('common.cta.cancel')}
        isVisible={review.isVisible && !submission.page}
        isLoading={submission.isSubmitting}
        onClose={review.hide}
        menuTitle={t('payment.transferMoney.confirm.title')}
        keyValues={[
          { keyTitle: t('payment.transferMoney.from.label'), value: from.name, multipleLines: true },
          { keyTitle: t('payment.transferMoney.to.label'), value: to.name, multipleLines: true },
          { keyTitle: t('payment.transferMoney.input.amount'), value: amountWithCurrency(amount, currency) },
        ]}
        primaryButton={{
          label: t('common.cta.confirm'),
          // The currency goes along because an id alone can stand for several balances of one
          // account.
          onPress: () => submission.submit({ fromAccountId: from.id, toAccountId: to.id, amount, currency }),
        }}
      />
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  form: { gap: Spacings.S },
  amount: { paddingHorizontal: Spacings.L },
  all: { alignSelf: 'center' },
});
