/*
 * Asks for the customer's monthly debt repayments and submits them. `DeclareDebt` chooses by flag
 * between a form for both kinds of debt and the secured-only one; both are `DebtForm`. Answers
 * live in the form or with the parent, become figures through `monthlyAmountOf`, and go to
 * `submit`, by way of a popup if they exceed the declared income.
 */
import './texts';
import { Decimal } from 'decimal.js';
import { type Dispatch, useState } from 'react';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { LoanStepPage } from '../application/LoanStepPage';
import { type DebtAnswer, DebtBox, monthlyAmountOf } from './DebtBox';
import { DebtRepaymentAmountAlertPopup } from './DebtRepaymentAmountAlertPopup';
import { useDeclaredIncomeQuery } from './debts.generated';
import { type DebtDeclarationProps, useDeclareDebts } from './useDeclareDebts';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    unsecured_debt_declare_enabled: true;
  }
}

export type DebtAnswers = { secured?: DebtAnswer; unsecured?: DebtAnswer };

/** A flow that shows one step at a time keeps the answers, so that going back finds them. */
type KeptAnswers = { kept?: readonly [DebtAnswers, Dispatch<DebtAnswers>] };

const navigateToLoanHub = () => NavigationService.popTo(Routes.LoanHubHome);

function DebtForm({ asksUnsecured, kept, ...props }: DebtDeclarationProps & KeptAnswers & { asksUnsecured: boolean }) {
  const t = useTranslation();
  const { submit, isLoading } = useDeclareDebts(props);
  // Read past the cache, and skipped where unsecured debts are not asked about; the form then has
  // no income to compare with.
  const income = useDeclaredIncomeQuery({ skip: !asksUnsecured, fetchPolicy: 'no-cache' }).data?.cashLoanAmount
    ?.monthlyIncome;
  // Called even when `kept` is given, because hooks must run in the same order on each render.
  const own = useState<DebtAnswers>({});
  // The kept setter takes a value, not an updater function, so changes below spread the current
  // `answers`.
  const [answers, setAnswers] = kept ?? own;
  const { secured: securedAnswer = {}, unsecured: unsecuredAnswer = {} } = answers;
  const alert = useIsVisible();

  const secured = monthlyAmountOf(securedAnswer);
  const unsecured = monthlyAmountOf(unsecuredAnswer);
  // Compared with undefined rather than by truthiness, because 0 is a complete answer: the
  // customer has no such debts.
  const isComplete = secured !== undefined && (unsecured !== undefined || !asksUnsecured);
  // Strictly more: with an income of 20,000, debts of 12,000 and 8,000 raise no alert, but one
  // cent more does. While the income is undefined, the form submits without asking.
  const exceedsIncome = income !== undefined && Decimal.add(secured ?? 0, unsecured ?? 0).gt(income);

  // Runs from the page's button and from the popup's confirmation, so it hides the popup first. An
  // undefined `unsecured` is passed on as it is, which keeps "not answered" apart from 0.
  function send() {
    alert.hide();
    void submit({ secured: secured ?? 0, unsecured });
  }

  return (
    <LoanStepPage
      title={t('lending.debtDeclaration.title')}
      description={t(
        props.isBalcon ? 'lending.debtDeclaration.balcon.description' : 'lending.debtDeclaration.description',
      )}
      primaryBtn={{
        label: t('common.cta.next'),
        isDisabled: !isComplete,
        isLoading,
        onPress: exceedsIncome ? alert.show : send,
      }}
    >
      <DebtBox
        kind="secured"
        answer={securedAnswer}
        isDisabled={isLoading}
        onChange={(secured) => setAnswers({ ...answers, secured })}
      />
      {asksUnsecured && (
        <DebtBox
          kind="unsecured"
          answer={unsecuredAnswer}
          isDisabled={isLoading}
          onChange={(unsecured) => setAnswers({ ...answers, unsecured })}
        />
      )}
      {isLoading && (
        <Text type="Label1LightGrey700" textAlign="center" role="alert" m="L">
          {t('lending.debtDeclaration.checking')}
        </Text>
      )}
      <DebtRepaymentAmountAlertPopup
        isVisible={alert.isVisible}
        securedDebtAmount={secured ?? 0}
        unsecuredDebtAmount={unsecured ?? 0}
        onConfirm={send}
        onCancel={alert.hide}
      />
    </LoanStepPage>
  );
}

/**
 * Has no income check, since the form skips the income query here.
 */
export const SecuredDebt = (props: Omit<DebtDeclarationProps, 'isBalcon'> & KeptAnswers) => (
  <DebtForm {...props} asksUnsecured={false} />
);

type Props = Omit<DebtDeclarationProps, 'onDismiss'> & KeptAnswers & { onDismiss?: () => void };

/**
 * The secured-only form takes no `isBalcon`, so it shows the general description.
 */
export function DeclareDebt({ onDismiss = navigateToLoanHub, isBalcon, ...props }: Props) {
  return useIsCustomerFeatureFlagEnabled('unsecured_debt_declare_enabled') ? (
    <DebtForm {...props} onDismiss={onDismiss} isBalcon={isBalcon} asksUnsecured />
  ) : (
    <SecuredDebt {...props} onDismiss={onDismiss} />
  );
}
