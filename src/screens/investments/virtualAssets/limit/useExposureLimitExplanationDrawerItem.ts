/*
 * Builds the rows of the limit explanation: three answers from the investment profile and the
 * monthly income, each with an edit icon. Pressing an answer first checks whether that question
 * may be updated, then either opens an alert or leaves for the update flow. Income lives outside
 * the profile, so it has its own query and its own screen. The caller has to render the returned
 * alert and close its drawer when onLeave is called.
 */
import '../../profile/update/answerTexts';
import './texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { useGetMonthlyIncomeQuery } from '#/components/occupation/monthlyIncome.generated';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useInvestmentProfileQuestionAnswers } from '../../profile/questions/useInvestmentProfileQuestionAnswers';
import { deserializeMaxLossPercentage } from '../../profile/update/maxLossPercentage';
import type { UpdatableQuestion } from '../../profile/update/questionOrder';
import { useAnswerText } from '../../profile/update/useAnswerText';
import { useEvaluateQuestionsUpdateEligibility } from '../../profile/update/useEvaluateQuestionsUpdateEligibility';

/**
 * The order here is the order of the rows; the income row comes after them.
 */
const QUESTIONS = [Q.TotalNetWorth, Q.MaximumLossPerYear, Q.InvestmentPercentageInDigitalAssets] as const;

type Options = {
  /** Where an update leads back to. */
  originRoute: RouteName;
  /**
   * Called just before navigating, so that the drawer does not stay open over the next screen.
   */
  onLeave: () => void;
};

/** What the limit rests on, each with a way to change it. */
export function useExposureLimitExplanationDrawerItem({ originRoute, onLeave }: Options) {
  const t = useTranslation();
  const answerText = useAnswerText();
  const { questionAnswerMap, loading } = useInvestmentProfileQuestionAnswers();
  const income = useGetMonthlyIncomeQuery({ fetchPolicy: 'cache-and-network' });
  // Handed to the eligibility hook as its visibility flag and read below, so the list shows as
  // loading while a check is under way.
  const checking = useIsVisible();
  const runInFront = useRunInFront();
  const { evaluateQuestionsUpdateEligibility, openIneligibleAlert, ineligibleAlert } =
    useEvaluateQuestionsUpdateEligibility({ eligibleVisibility: checking, questionAnswerMap });

  async function edit(question: UpdatableQuestion) {
    const { isEligible, firstIneligibleQuestion } = await evaluateQuestionsUpdateEligibility([question]);
    // Names the question that failed, so the alert can fit it. The drawer stays open, as onLeave
    // has not been called.
    if (!isEligible) return openIneligibleAlert(firstIneligibleQuestion?.question);
    runInFront(() => {
      onLeave();
      // The flow takes a list of questions; a list of one limits the update to the row that was
      // pressed.
      NavigationService.navigateWithParams(Routes.InvestmentProfileUpdateFlowScreen, {
        selectedQuestions: [question],
        originRoute,
      });
    });
  }

  // Gives the rows one shape, so answers and income look alike. The title gets more room than the
  // value, at 1.5 to 1, and long texts may wrap.
  const row = (keyTitle: string, value: string, onLabelIconPress: () => void): KeyValueItemType => ({
    keyTitle,
    value,
    hasLabelIcon: true,
    labelIconName: 'edit',
    onLabelIconPress,
    dynamicFlex: { key: 1.5, value: 1 },
    multipleLines: true,
  });

  const answers = QUESTIONS.map((question) => {
    const stored = questionAnswerMap[question]?.answer;
    // Only the maximum loss is stored in a form that has to be converted before it can be worded.
    // An unanswered question skips this and passes undefined on to answerText.
    const answer = question === Q.MaximumLossPerYear && stored ? deserializeMaxLossPercentage(stored) : stored;
    const { keyTitle, value } = answerText(question, answer);
    return row(keyTitle, value, () => void edit(question));
  });

  // The empty object covers both a query still loading and a customer without an occupation.
  const { avgMonthlyIncome, avgMonthlyIncomeCurrency } = income.data?.customer.occupation ?? {};
  // Testing for a number keeps an income of 0 as an amount; a plain truth test would show it as
  // missing. The currency falls back to HKD. Unlike the answers, this row opens its screen without
  // an eligibility check.
  const incomeRow = row(
    t('investments.va.exposureLimitExplanationDrawer.income'),
    typeof avgMonthlyIncome === 'number'
      ? amountWithCurrency(avgMonthlyIncome, avgMonthlyIncomeCurrency ?? 'HKD', 0)
      : t('investments.profile.label.missing'),
    () => {
      onLeave();
      NavigationService.navigateWithParams(Routes.InvestmentsVAIncomeUpdateScreen, { originRoute });
    },
  );

  // Income holds up the list only while there is none to show, so refreshing a cached value in the
  // background does not bring the loading state back.
  return {
    keyValueItems: [...answers, incomeRow],
    isLoading: loading || checking.isVisible || (income.loading && !income.data),
    ineligibleAlert,
  };
}
