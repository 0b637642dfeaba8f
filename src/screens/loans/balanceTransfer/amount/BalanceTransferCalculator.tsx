import '../../common/steps/texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import type { PricedLoan } from '../../common/calculator/PricedLoan';
import { TenorCalculator } from '../../common/calculator/TenorCalculator';
import { useSettledAmount } from '../../common/calculator/useSettledAmount';
import { useBalanceTransferPricingV2Query } from '../balanceTransfer.generated';
import { checkAmount } from './amountChecks';
import { type AmountEntry, TransferAmountInput } from './TransferAmountInput';
import { useMinTenorForLoanAmount } from './useMinTenorForLoanAmount';

type Props = AmountEntry & { initialTenor: number | undefined; onNext: (loan: PricedLoan) => void };

export function BalanceTransferCalculator({ initialTenor, onNext, ...entry }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { product, chosen, limits } = entry;
  const { tenors, holidayMonths, firstInstalmentDate } = limits.loan;
  const error = checkAmount(entry.amount, chosen.bill, limits);
  const amount = error ? undefined : entry.amount || undefined;

  const settled = useSettledAmount(amount);
  const table = useQueryState(
    useBalanceTransferPricingV2Query({
      variables: { input: { productType: product.productType, amount: settled ?? 0 } },
      fetchPolicy: 'no-cache',
      skip: !settled,
    }),
    (data) => data.balanceTransferPricingV2,
  );
  // The bank's list is for transfers without payment holidays.
  const shortest = useMinTenorForLoanAmount({
    amount: holidayMonths ? undefined : amount,
    maxTenor: Math.max(...tenors),
  });

  return (
    <TenorCalculator
      loanType={product.loanType}
      amount={amount}
      table={table}
      initialTenor={initialTenor}
      holidayMonths={holidayMonths}
      minTenor={shortest.loadingMinTenorForLoanAmount ? undefined : (shortest.minTenorForLoanAmount ?? 0)}
      extraCells={[
        { label: t('loanOnCard.success.firstInstalment'), value: formatStatementDate(firstInstalmentDate, dates) },
      ]}
      onNextPress={onNext}
    >
      <TransferAmountInput {...entry} error={error} />
    </TenorCalculator>
  );
}
