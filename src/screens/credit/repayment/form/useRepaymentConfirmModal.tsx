import { type RepaymentSuccess, successOf } from './repaymentSuccess';
import '../texts';
import { useState } from 'react';
import { Amount } from '#/components/amount/Amount';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { CurrencyCode, RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { LendingErrorCodes } from '#/domain/credit/LendingErrors';
import { isInstantPayment, whenNow } from '#/domain/credit/repayment/conditions';
import { getFigure, getRepaymentFigures } from '#/domain/credit/repayment/repaymentFigures';
import { addRecurringRepayment } from '../recurringRepaymentActions';
import { isPaidAtOnce, type RepaymentDraft, toCompleteDraft } from '../repaymentOrder';
import { RepaymentSummary } from './RepaymentSummary';
import type { RepaymentSources } from './WithRepaymentSources';

/** Asks, then submits. The screen stands in a `SubmissionFrame`, and renders `modal`. */
export function useRepaymentConfirmModal({
  account,
  fromAccounts,
}: Pick<RepaymentSources, 'account' | 'fromAccounts'>) {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const sheet = useIsVisible();
  const [draft, setDraft] = useState<RepaymentDraft>();
  const [pastDue, setPastDue] = useState(0);
  const [success, setSuccess] = useState<RepaymentSuccess>();

  const submission = useSubmission(useRiskProfiled(addRecurringRepayment), {
    onDone(rule, draft) {
      const fromAccount = fromAccounts.find(({ id }) => id === rule.fromAccount) ?? draft.fromAccount;
      sheet.hide();
      setSuccess({ ...successOf({ ...draft, fromAccount }, rule), pastDue });
    },
    onRefused({ errorCode }) {
      sheet.hide();
      openErrorAlert({ errorCodeToTranslate: errorCode });
    },
  });
  const { isSubmitting, page } = submission;

  function ask(choices: Partial<RepaymentDraft>) {
    const complete = toCompleteDraft(choices);
    if (!complete) return;
    setDraft(complete);
    setPastDue(account.balances.pastDueBalance.amount);
    sheet.show();
  }

  function confirm() {
    if (!draft) return;
    const { type, count } = draft.amountCondition;
    const figure = getFigure(type, getRepaymentFigures(account));
    if (isPaidAtOnce(draft) && figure !== undefined && figure < count) {
      sheet.hide();
      openErrorAlert({ errorCodeToTranslate: LendingErrorCodes.repaymentFigureChanged });
      return;
    }
    submission.submit(isInstantPayment(draft.whenCondition) ? { ...draft, whenCondition: whenNow(t) } : draft);
  }

  if (page && sheet.isVisible) sheet.hide();
  return {
    submission,
    success,
    /** For the frame. What a rule will repay is not known yet. */
    headline: draft && isPaidAtOnce(draft) && (
      <Amount fontSize="l" amount={draft.amountCondition.count} currencyLabel={CurrencyCode.HKD} />
    ),
    onInstantRepayment: (choices: Partial<RepaymentDraft>) =>
      ask({ ...choices, whenCondition: whenNow(t), frequency: RecurringRepaymentFrequency.Once }),
    onScheduleRepayment: ask,
    modal: (
      <>
        <CustomMenuModal
          cancelLabel={t('common.cta.cancel')}
          isVisible={sheet.isVisible}
          isLoading={isSubmitting}
          title={t(
            draft && isPaidAtOnce(draft)
              ? 'lending.credit.repay.confirm.instant'
              : 'lending.credit.repay.confirm.scheduled',
          )}
          primaryBtn={{ label: t('common.cta.confirm'), onPress: confirm }}
          onClose={sheet.hide}
        >
          {draft && <RepaymentSummary draft={draft} isPadded />}
        </CustomMenuModal>
        {errorAlert}
      </>
    ),
  };
}
