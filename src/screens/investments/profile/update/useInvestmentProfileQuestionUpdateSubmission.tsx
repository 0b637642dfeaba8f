import { FrontendErrorCodes } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useAllCustomerFeatureFlags } from '#/core/flags/useAllCustomerFeatureFlags';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import type { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTypedDispatch } from '#/core/state/hooks';
import { settleDeed } from '#/core/submission/repeatIfUnanswered';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { useInvestmentProductEligibilityListQuery } from '../../common/eligibility/useInvestmentProductEligibilityList';
import { InvestmentGqlErrorCodes } from '../../InvestmentErrors';
import { getInvestmentPermissions } from '../../state/accountState';
import { useSupportedProductEligibilityFilter } from '../eligibility/productEligibility';
import { InvestmentAccountProfileQuestionAnswersDocument } from '../questions/profileAnswers.generated';
import { type EditedAnswers, toAnswerInput } from './answerChanges';
import { UpdateInvestmentAccountProfileQuestionAnswersDocument } from './profileUpdate.generated';
import './texts';

const logFailure = (error: unknown) =>
  Logger.error(error, {}, { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_PROFILE });

/** Saves the answers, and shows what they have changed. */
export function useInvestmentProfileQuestionUpdateSubmission({ originRoute }: { originRoute: RouteName }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const flags = useAllCustomerFeatureFlags();
  const useV2Endpoint = useIsCustomerFeatureFlagEnabled('invest_single_fund_trading');
  const filterSupported = useSupportedProductEligibilityFilter();
  const eligibility = useInvestmentProductEligibilityListQuery();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const runInFront = useRunInFront();

  async function readEligibility() {
    const { data } = await eligibility.refetch();
    return filterSupported(data?.investmentAccountProductEligilibityList);
  }

  async function save({ questions, answers }: { questions: readonly Q[]; answers: EditedAnswers }) {
    // The list before is a copy: the query's own data follows the bank.
    const known = eligibility.data?.investmentAccountProductEligilibityList;
    const previous = known ? filterSupported(known) : await readEligibility().catch(() => []);
    await settleDeed(async () => {
      const { data } = await apolloClient.mutate({
        mutation: UpdateInvestmentAccountProfileQuestionAnswersDocument,
        variables: { input: { questions: toAnswerInput(questions, answers, flags), useV2Endpoint } },
      });
      if (!data) throw new Error('The bank did not say whether the answers are saved.');
    });

    invalidateCacheAndRefetchQueries(['investmentRemainingExposureLimit']);
    // The answers are saved. What is read afterwards only says what follows from them.
    const [current] = await Promise.all([
      readEligibility().catch((error) => {
        logFailure(error);
        return previous;
      }),
      dispatch(getInvestmentPermissions()),
      apolloClient
        .query({ query: InvestmentAccountProfileQuestionAnswersDocument, fetchPolicy: 'network-only' })
        .catch(logFailure),
    ]);
    runInFront(() =>
      NavigationService.replace(Routes.InvestmentProfileUpdateSuccessScreen, { previous, current, originRoute }),
    );
  }

  const { submit, isSubmitting } = useSubmitOnce(save);
  const onSubmitRequest = (questions: readonly Q[], answers: EditedAnswers) =>
    submit({ questions, answers }).catch((error) => {
      logFailure(error);
      const errorCode = ErrorService.getErrorCode(error);
      openErrorAlert(
        errorCode === InvestmentGqlErrorCodes.answerLocked || errorCode === FrontendErrorCodes.Unanswered
          ? { errorCodeToTranslate: errorCode }
          : { description: t('investments.profile.updateFlow.failed') },
      );
    });

  return { onSubmitRequest, isSubmitting, errorAlert };
}
