import './texts';
import { use } from 'react';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { HintBox } from './HintBox';
import { HintsContext } from './HintsContext';

const continueLoan = () => NavigationService.navigateWithParams(Routes.CreditApprovedNotificationLoadingScreen);

/** The loan that the customer asked for when they joined, once their credit is approved. */
export function CreditInsightsBox() {
  const t = useTranslation();
  const { waitingLoan } = use(HintsContext);
  const { hasHiddenBalance } = useHideBalance();
  if (!waitingLoan) return null;

  const amount = hasHiddenBalance
    ? `${HIDDEN_AMOUNT} ${CurrencyCode.HKD}`
    : amountWithCurrency(waitingLoan.amount, CurrencyCode.HKD, 0);

  return (
    <HintBox
      type="blue"
      title={t('dashboard.hints.loan.title', { amount })}
      description={t('dashboard.hints.loan.description')}
      buttons={[{ label: t('common.cta.continue'), onPress: continueLoan }]}
    />
  );
}
