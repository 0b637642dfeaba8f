/*
 * Gathers the account, the stored answers and the drawer's visibility, and returns them as ready
 * props for the answers module and its edit drawer. Both get the same answer map, and the module's
 * edit handler is what shows the drawer.
 */
import type { RouteName } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useGetCustomerInvestmentAccountQuery } from '#/domain/investments/investmentAccount.generated';
import { getMutualFundTradingStatus } from '../../funds/mutualFundsSlice';
import { useInvestmentProfileQuestionAnswers } from '../questions/useInvestmentProfileQuestionAnswers';

type Options = { route: RouteName; skipProfileUpdateRelatedQueries?: boolean };

/** The customer's answers, with what the hub needs to show and change them. */
export function useInvestmentProfileModule({ route, skipProfileUpdateRelatedQueries = false }: Options) {
  const dispatch = useTypedDispatch();
  const editProfileOptionsDrawer = useIsVisible();
  const account = useGetCustomerInvestmentAccountQuery();
  // The skip option holds back this query only. The account is queried regardless.
  const answers = useInvestmentProfileQuestionAnswers(skipProfileUpdateRelatedQueries);
  const { questionAnswerMap } = answers;

  // Each entry is a function that returns a promise when called, so the dispatch is wrapped to
  // wait until a refresh is asked for.
  const refetchers = [account.refetch, answers.refetch, () => dispatch(getMutualFundTradingStatus())];
  const errors = [account.error, answers.error];

  return {
    investmentProfileModuleProps: {
      onEditPress: editProfileOptionsDrawer.show,
      questionAnswerMap,
      isLoading: answers.loading,
      hasError: errors.some(Boolean),
      // Every refetcher is started without waiting, and each has its own catch, so one failure
      // does not stop the others.
      onErrorRetry() {
        for (const refetch of refetchers) refetch().catch(() => undefined);
      },
    },
    investmentProfileEditAnswersSelectorDrawerProps: {
      // It may be asked for on arrival.
      isVisible: editProfileOptionsDrawer.isVisible && answers.isKnown,
      onDismiss: editProfileOptionsDrawer.hide,
      questionAnswerMap,
      route,
    },
    refetchers,
    errors,
    isQuestionAnswersLoading: answers.loading,
    refetchQuestionAnswers: answers.refetch,
    investAccountData: account.data,
    isInvestAccountLoading: account.loading,
    editProfileOptionsDrawer,
  };
}
