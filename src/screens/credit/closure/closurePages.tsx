import './texts';
import '../details/texts';
import { inHkd } from '#/components/numbers/inHkd';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useLocale } from '#/core/texts/useLocale';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { SwitchToDebitAnimation } from '#/domain/cards/spendingAccount/switchAnimations';
import { FeatureLines } from '#/domain/credit/account/FeatureLines';
import { navigateToLocList } from '#/domain/credit/navigation/borrowingNavigation';
import { navigateToFundsPull } from '#/domain/credit/navigation/repaymentNavigation';
import { DependentsNote } from '#/domain/offboarding/DependentsNote';
import { StepPicture } from '../account/StepPicture';
import { useCreditDependentsQuery } from './closure.generated';
import { CreditClosureErrorCodes, getErrorMessage } from './closureErrors';

const { nonZeroLoc, loanAppliedFor, interestNotCovered } = CreditClosureErrorCodes;

const keepOpen = (t: TranslationFunction) => ({
  label: t('lending.credit.close.cta.keepOpen'),
  onPress: NavigationService.goBack,
});

export function StartClosure({ isLoading, onStartPress }: { isLoading: boolean; onStartPress: () => void }) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      imageComponent={<StepPicture name="wantToSayGoodbye" />}
      subtitle={t('lending.credit.close.start.title')}
      description={t('lending.credit.close.start.description')}
      primaryBtn={{ label: t('lending.credit.close.start.ctaYes'), isLoading, onPress: onStartPress }}
      tertiaryBtn={keepOpen(t)}
    />
  );
}

type ErrorProps = {
  errorCodes: readonly string[];
  interest: number;
  isLoading: boolean;
  positiveBalanceAmount: number;
  negativeBalanceAmount: number;
  openPayModal: () => void;
  openTransferModal: () => void;
};

export function ClosureError({
  errorCodes,
  interest,
  isLoading,
  positiveBalanceAmount,
  negativeBalanceAmount,
  ...actions
}: ErrorProps) {
  const t = useTranslation();
  const remedy = [
    negativeBalanceAmount > 0 && {
      label: t('lending.credit.close.error.pay', { amount: inHkd(negativeBalanceAmount) }),
      onPress: actions.openPayModal,
    },
    positiveBalanceAmount > 0 && {
      label: t('lending.creditAccountDetailsV2.moveOut', { amount: inHkd(positiveBalanceAmount) }),
      onPress: actions.openTransferModal,
    },
    [nonZeroLoc, loanAppliedFor].some((code) => errorCodes.includes(code)) && {
      label: t('lending.credit.close.error.loans'),
      onPress: navigateToLocList,
    },
    errorCodes.includes(interestNotCovered) && {
      label: t('lending.credit.close.error.addMoney', { amount: inHkd(interest) }),
      onPress: () => navigateToFundsPull(interest),
    },
  ].find(Boolean);

  return (
    <UserInputTemplate
      imageComponent={<StepPicture name="creditCreditClosureFails" />}
      subtitle={t('lending.credit.close.error.title')}
      description={getErrorMessage(errorCodes, t)}
      primaryBtn={remedy ? { ...remedy, isLoading } : undefined}
      tertiaryBtn={keepOpen(t)}
    />
  );
}

export function CreditNotice({ onNoticesPress }: { onNoticesPress: () => void }) {
  const t = useTranslation();
  const { data: dependents, ...status } = useQueryState(
    useCreditDependentsQuery({ variables: { locale: useLocale() }, fetchPolicy: 'network-only' }),
    (data) => data.creditAccount?.dependents,
  );
  return (
    <UserInputTemplate
      subtitle={t('lending.credit.close.notice.title')}
      primaryBtn={{ label: t('common.cta.next'), onPress: onNoticesPress }}
    >
      <FeatureLines
        lines={[
          {
            icon: 'recurringPayment',
            title: t('lending.credit.close.notice.payments.title'),
            text: t('lending.credit.close.notice.payments.text'),
          },
          {
            icon: 'recurring',
            title: t('lending.credit.close.notice.rules.title'),
            text: t('lending.credit.close.notice.rules.text'),
          },
          {
            icon: 'people',
            title: t('lending.credit.close.notice.holders.title'),
            text: t('lending.credit.close.notice.holders.text'),
          },
        ]}
      />
      <DependentsNote dependents={dependents} {...status} />
    </UserInputTemplate>
  );
}

export function ReadyToClose({ interest, onReadyPress }: { interest: number; onReadyPress: () => void }) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      imageComponent={<StepPicture name="creditCreditClosureReady" />}
      subtitle={t('lending.credit.close.ready.title')}
      description={
        interest > 0
          ? t('lending.credit.close.ready.interest', { amount: inHkd(interest) })
          : t('lending.credit.close.ready.description')
      }
      primaryBtn={{ label: t('common.cta.next'), onPress: onReadyPress }}
      tertiaryBtn={keepOpen(t)}
    />
  );
}

export function AcceptChanges({ onAcceptPress }: { onAcceptPress: () => void }) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      imageComponent={<SwitchToDebitAnimation />}
      subtitle={t('lending.credit.close.changes.title')}
      description={t('lending.credit.close.changes.description')}
      primaryBtn={{ label: t('lending.credit.close.changes.cta'), onPress: onAcceptPress }}
    />
  );
}

export function ClosedAccountStatements({
  openStatementModal,
  onNextPress,
}: {
  openStatementModal: () => void;
  onNextPress: () => void;
}) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      imageComponent={<StepPicture name="creditContinueToCreditClosure" />}
      subtitle={t('lending.credit.close.statements.title')}
      description={t('lending.credit.close.statements.description')}
      primaryBtn={{ label: t('lending.credit.close.title'), onPress: onNextPress }}
      tertiaryBtn={{ label: t('lending.credit.close.statements.cta'), onPress: openStatementModal }}
    />
  );
}
