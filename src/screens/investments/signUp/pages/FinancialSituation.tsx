/*
 * Asks the liquidity question and saves the cash needs that the answers hook derives from it. A
 * Yes is saved at once, while a No first opens a warning that is handed the same save function.
 */
import {
  InvestmentAccountOnboardingAnswer,
  InvestmentAccountProfileQuestion as Q,
} from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentProfileQuestionInputView } from '../../profile/inputs/InvestmentProfileQuestionInputView';
import { setFinancialSituation } from '../flow/pageActions';
import { useSignupStockTradingValidationModal } from '../signupMenus';
import { useFinancialSituation } from './answers';

const { Yes, No } = InvestmentAccountOnboardingAnswer;

export function FinancialSituation() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { isLoading, onboardingFormId } = useTypedSelector((state) => state.investments.signup);
  const { answer, setAnswer, cashNeeds } = useFinancialSituation();

  // Does nothing until both the cash needs and the form id are known. The button checks the same
  // two values, but the warning calls `save` by its own route, so the guard is needed here too.
  const save = () =>
    cashNeeds && onboardingFormId ? dispatch(setFinancialSituation({ cashNeeds, onboardingFormId })) : undefined;
  const { showValidationWarning, validationWarningModal } = useSignupStockTradingValidationModal(save);

  return (
    <>
      <InvestmentProfileQuestionInputView
        question={Q.Liquidity}
        isFullScreen
        value={answer}
        onChange={(key) => setAnswer(key === Yes ? Yes : No)}
        ctaButtonProps={{
          label: t('common.cta.next'),
          onPress: answer === No ? showValidationWarning : save,
          isDisabled: !cashNeeds || !onboardingFormId || isLoading,
          isLoading,
        }}
      />
      {validationWarningModal}
    </>
  );
}
