/*
 * Keeps the customer's entries for a cash loan and turns them into an order. The calculator,
 * purpose and name pages fill the state through the setters, and submit joins it with the consents
 * and the offer. The answer comes back by one of two ways: an outcome goes straight to the caller,
 * a refusal is sorted here into obstacles, an error page or a popup.
 */
import { useState } from 'react';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { takesBoost, useActivateAdditionalCredit } from '#/domain/loans/boost/creditBoostRules';
import { type LoanPurposeTypes, LoanType } from '#/domain/loans/loanTypes';
import { reasonsOf } from '#/domain/loans/obstacles/useBorrowingObstacle';
import type { LoanOutcome } from '../common/application/applyForLoan';
import { useApplyForLoan } from '../common/application/useApplyForLoan';
import type { LoanSetup } from '../common/application/useLoanSetup';
import type { PricedLoan } from '../common/calculator/PricedLoan';
import { haveTermsChanged } from '../common/errors/loanErrorCodes';
import { toPricingInput } from '../common/pricing/toPricingInput';
import { useLoanConsents } from '../common/steps/LoanOnCardLegal';
import { mapLoanPurpose } from '../common/steps/LoanPurposeStep';
import type { OfferedLoan } from '../feature';

const LOAN_ERROR_PREFIX = 'ERR_LOC_';

/** What the customer enters, its submission, and a refusal: as a popup, or as a page that ends the flow. */
export function useCashLocApplication(
  { loanType, boost, topUp }: LoanSetup,
  offer: OfferedLoan | undefined,
  onOutcome: (outcome: LoanOutcome | undefined) => void,
) {
  // An offer counts as priced from the start, so a flow that skips the calculator can still be
  // submitted.
  const [priced, setPriced] = useState<PricedLoan | undefined>(offer);
  const [purpose, setPurpose] = useState<LoanPurposeTypes>();
  const [name, setName] = useState('');
  const [refusal, setRefusal] = useState<{ errorCode: string; shownAs: 'popup' | 'error' }>();
  /** Why the bank lends nothing now. */
  const [obstacles, setObstacles] = useState<readonly string[]>([]);
  const popup = useIsVisible();
  const consents = useLoanConsents();

  // With 40,000 allowed without the boost, a loan of 50,000 needs additional credit and one of
  // 40,000 doesn't. Missing figures count as 0.
  const activatesBoost = useActivateAdditionalCredit({
    eligibilityForCreditBoost: boost?.eligible ?? false,
    loanWithBoostTaken: takesBoost(boost, priced?.pricing.totalRepaymentAmount ?? 0),
    creditBoostStatusApiV2: boost?.status,
    additionalCreditNeeded: (priced?.amount ?? 0) > (boost?.maxAmountToBorrowWithoutBoost ?? 0),
  });

  const submission = useApplyForLoan(loanType, {
    onOutcome,
    onRefused({ errorCode, additionalData }) {
      // Comes before the sorting below, which returns early, so stale prices are dropped however
      // the refusal is shown.
      if (haveTermsChanged(errorCode))
        invalidateCacheAndRefetchQueries(['cashLocRangedBatchPricingV2', 'cashLocPricingV2']);
      const reasons = reasonsOf(additionalData);
      // Obstacles win over the error code: with a reason given, neither the error page nor the
      // popup is set.
      if (reasons.length > 0) return setObstacles(reasons);
      if (!errorCode.startsWith(LOAN_ERROR_PREFIX)) return setRefusal({ errorCode, shownAs: 'error' });
      setRefusal({ errorCode, shownAs: 'popup' });
      popup.show();
    },
  });

  // The default follows the boost rules; the popup passes true to override them when the customer
  // agrees to the boost.
  function submit(activateAdditionalCredit = activatesBoost) {
    popup.hide();
    // Without a priced loan there is no amount or tenor to send, so nothing happens beyond hiding
    // the popup.
    if (!priced) return;
    submission.submit({
      ...consents,
      amount: priced.amount,
      tenor: priced.pricing.tenor,
      pricing: toPricingInput(priced.pricing),
      loanName: name.trim(),
      loanPurpose: mapLoanPurpose(purpose),
      activateAdditionalCredit,
      loanOfferId: offer?.id,
      replacedLoanIds: loanType === LoanType.TOP_UP ? topUp?.loans.map(({ id }) => id) : undefined,
    });
  }

  return { priced, setPriced, purpose, setPurpose, name, setName, refusal, obstacles, popup, submission, submit };
}
