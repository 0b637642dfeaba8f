import type { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import type { InvestmentProfileQuestionAnswerMap } from '../questions/questionAnswerMap';
import type { InvestmentAccountProfileQuestionUpdatePermissionsQuery } from './profileUpdate.generated';
import { useIneligibleQuestionForEdit } from './useIneligibleQuestionForEdit';

type Permission =
  InvestmentAccountProfileQuestionUpdatePermissionsQuery['investmentAccountProfileQuestionUpdatePermissions'][number];

type UpdateEligibility = {
  isEligible: boolean;
  /** Missing when the bank could not be asked. */
  firstIneligibleQuestion?: Permission;
};

type Options = {
  /** Shown while the bank is asked. */
  eligibleVisibility?: Pick<Visibility, 'show' | 'hide'>;
  questionAnswerMap: InvestmentProfileQuestionAnswerMap;
};

/** Asks the bank before an answer may be edited. */
export function useEvaluateQuestionsUpdateEligibility({ eligibleVisibility, questionAnswerMap }: Options) {
  const { evaluateQuestionsUpdatePermission, openIneligibleAlert, errorAlert } =
    useIneligibleQuestionForEdit(questionAnswerMap);

  async function evaluateQuestionsUpdateEligibility(questions: readonly Q[]): Promise<UpdateEligibility> {
    eligibleVisibility?.show();
    try {
      const { data } = await evaluateQuestionsUpdatePermission({ variables: { input: { questions: [...questions] } } });
      if (!data) return { isEligible: false };
      const refused = data.investmentAccountProfileQuestionUpdatePermissions.find(({ isEligible }) => !isEligible);
      return refused ? { isEligible: false, firstIneligibleQuestion: refused } : { isEligible: true };
    } catch {
      return { isEligible: false };
    } finally {
      eligibleVisibility?.hide();
    }
  }

  return { openIneligibleAlert, ineligibleAlert: errorAlert, evaluateQuestionsUpdateEligibility };
}
