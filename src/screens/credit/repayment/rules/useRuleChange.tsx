import '../texts';
import { useState } from 'react';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError } from '#/core/errors/AppError';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { RepaymentSummary } from '../form/RepaymentSummary';
import { deleteRecurringRepayment, updateRecurringRepayment } from '../recurringRepaymentActions';
import { getRecurringRepaymentMutationInput, type RepaymentDraft, type RepaymentOrder } from '../repaymentOrder';

const LOG_TAG = { squad: Squad.LENDING, journey: Journey.RECURRING_CREDIT_PAYMENT };

/** Saving or deleting a rule, each after a question. Neither does harm when it is sent twice. */
export function useRuleChange(ruleId: string | undefined) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const saving = useIsVisible();
  const deleting = useIsVisible();
  const [draft, setDraft] = useState<RepaymentDraft>();
  const [result, setResult] = useState<'saved' | 'deleted'>();

  const { submit, isSubmitting } = useSubmitOnce(async (order: RepaymentOrder | null, requestId) => {
    if (!ruleId) return false;
    if (!order) return deleteRecurringRepayment(ruleId);
    await dispatch(performTmxProfiling());
    return updateRecurringRepayment(ruleId, order, requestId);
  });

  async function send(order: RepaymentOrder | null) {
    await submit(order).then(
      (isDone) => (isDone ? setResult(order ? 'saved' : 'deleted') : openErrorAlert()),
      (error: unknown) => {
        Logger.warn(error, { ruleId }, LOG_TAG);
        openErrorAlert({ errorCodeToTranslate: error instanceof AppError ? error.errorCode : undefined });
      },
    );
    saving.hide();
    deleting.hide();
    void refetchActivitiesAndBalances();
  }

  return {
    result,
    askToSave(changed: RepaymentDraft) {
      setDraft(changed);
      saving.show();
    },
    askToDelete: deleting.show,
    modals: (
      <>
        <CustomMenuModal
          cancelLabel={t('common.cta.cancel')}
          isVisible={saving.isVisible}
          isLoading={isSubmitting}
          title={t('lending.credit.rule.save.question')}
          primaryBtn={{
            label: t('common.cta.confirm'),
            onPress: () => draft && send(getRecurringRepaymentMutationInput(draft)),
          }}
          onClose={saving.hide}
        >
          {draft && <RepaymentSummary draft={draft} isPadded />}
        </CustomMenuModal>
        <PopupAlert
          isVisible={deleting.isVisible}
          isLoading={isSubmitting}
          title={t('lending.credit.rule.delete.question')}
          description={t('lending.credit.rule.delete.description')}
          primaryButton={{ label: t('lending.credit.rule.delete.confirm'), onPress: () => send(null) }}
          secondaryButton={{ label: t('common.cta.cancel'), onPress: deleting.hide }}
          onCancel={deleting.hide}
        />
        {errorAlert}
      </>
    ),
  };
}
