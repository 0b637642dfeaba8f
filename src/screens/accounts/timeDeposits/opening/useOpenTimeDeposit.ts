import { useState } from 'react';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { type DepositOrder, type ReviewedTerms, readChangedTerms } from '#/domain/deposits/opening/depositOrder';
import { openTimeDeposit } from '#/domain/deposits/opening/openTimeDeposit';

/**
 * The result takes the review's place, so that no way back leads to its button. When the bank finds the terms
 * changed the review stays, and the next confirmation is a new order, on `changedTerms`.
 */
export function useOpenTimeDeposit(order: DepositOrder, onTermsChanged: () => void) {
  const [changedTerms, setChangedTerms] = useState<ReviewedTerms>();

  const submission = useSubmission(openTimeDeposit, {
    onDone: (deposit) => NavigationService.replace(Routes.TimeDepositOpeningConfirmation, { deposit }),
    onRefused(error) {
      const terms = readChangedTerms(error);
      if (!terms) return NavigationService.replace(Routes.TimeDepositOpeningFail, { errorCode: error.errorCode });
      setChangedTerms(terms);
      onTermsChanged();
      // The form behind the review still shows the old offer.
      invalidateCacheAndRefetchQueries(['timeDepositProducts', 'timeDepositProductsV5']);
    },
  });

  const confirm = () => submission.submit({ ...order, reviewedTerms: changedTerms ?? order.reviewedTerms });
  return { submission, changedTerms, confirm };
}
