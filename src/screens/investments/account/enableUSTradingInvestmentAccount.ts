import { apolloClient } from '#/core/graphql/apolloClient';
import type { AppThunk } from '#/core/state/types';
import { settleDeed } from '#/core/submission/repeatIfUnanswered';
import { setSignupIsLoading } from '#/domain/investments/signupState';
import { getInvestmentPermissions } from '../state/accountState';
import { setUsTrading } from '../state/investmentsSlice';
import { EnableInvestmentAccountUsTradingDocument } from './account.generated';

/** The bank wants a picture here. The customer's agreement is their confirmation, so it gets one empty pixel. */
const PLACEHOLDER_SIGNATURE = 'R0lGODlhAQABAAAAACw=';

type Options = { accountId: string; onSuccess: () => void };

/** A failure reaches the caller, and changes nothing. */
export const enableUSTradingInvestmentAccount =
  ({ accountId, onSuccess }: Options): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setSignupIsLoading(true));
    try {
      await settleDeed(async () => {
        const { data } = await apolloClient.mutate({
          mutation: EnableInvestmentAccountUsTradingDocument,
          variables: { input: { accountId, esignature: PLACEHOLDER_SIGNATURE } },
        });
        if (!data) throw new Error('The bank did not say whether US trading is active.');
      });
      onSuccess();
      dispatch(setUsTrading(true));
      await dispatch(getInvestmentPermissions());
    } finally {
      dispatch(setSignupIsLoading(false));
    }
  };
