/*
 * Picks at most one note on the customer's credit for the success page, the first matching case
 * winning.
 */
import './texts';
import { formatCurrency } from '#/components/numbers/money';
import { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { CreditState } from '#/domain/credit/creditSlice';

type Credit = Pick<CreditState, 'creditStatus' | 'creditLimit' | 'creditLimitAfterCardActivation'> & {
  isCreditPending: boolean;
  mainCardNumber: string | null;
};

const PREFIX = 'postOnboarding.successScreen.info.tooltipDescription';

export function getCreditTooltip(t: TranslationFunction, credit: Credit): string | undefined {
  const { creditStatus, creditLimit, creditLimitAfterCardActivation: laterLimit } = credit;
  // Tested before the pending flag, so a refusal is told even while isCreditPending is still true.
  if (creditStatus === AccountApplicationStatus.Rejected) return t(`${PREFIX}.creditDeclined`);
  if (credit.isCreditPending) {
    // Without a main card number, the note says that the card is being made as well.
    return t(credit.mainCardNumber === null ? `${PREFIX}.creditAndCardInProgress` : `${PREFIX}.creditInProgress`);
  }
  // Only a later limit above the present one is worth a note: 50,000 against 20,000 gives one,
  // 20,000 against 20,000 or null does not.
  if (creditStatus !== AccountApplicationStatus.Accepted || !laterLimit || laterLimit <= creditLimit) return undefined;
  return t(`${PREFIX}.creditLimitAfterCardActivation`, {
    creditLimit: formatCurrency(creditLimit, 'HKD'),
    creditLimitAfterCardActivation: formatCurrency(laterLimit, 'HKD'),
    currency: 'HKD',
  });
}
