import './texts';
import { use } from 'react';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { escapeMarkdown } from '#/designKit/markdown/escapeMarkdown';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { writeAmount } from './getDescriptionString';
import { HintBox } from './HintBox';
import { HintsContext } from './HintsContext';

/** One hint for each loan, which leads to that loan's own page. */
export function OverdueLoanReminder() {
  const t = useTranslation();
  const { hasHiddenBalance } = useHideBalance();
  const { overdueLoans } = use(HintsContext);
  return overdueLoans?.map(({ id: loanId, overdueAmount }) => {
    const amount = writeAmount(hasHiddenBalance ? HIDDEN_AMOUNT : overdueAmount, CurrencyCode.HKD);
    return (
      <HintBox
        key={loanId}
        type="red"
        title={t('dashboard.hints.overdueLoan.title')}
        description={t('dashboard.hints.overdueLoan.description', { amount: escapeMarkdown(amount) })}
        buttons={[
          {
            label: t('dashboard.hints.overdueLoan.open'),
            onPress: () => NavigationService.navigateWithParams(Routes.PersonalLoanDetailsScreen, { loanId }),
          },
        ]}
      />
    );
  });
}
