/*
 * Decides whether the investment section appears and in which state, then hands the figures to
 * InvestmentAccountCard. Its props match what useInvestmentAccountModule returns.
 */
import '#/domain/accounts/texts';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoadingCard } from '../modules/LoadingCard';
import type { ModuleQuery } from '../modules/ModuleQuery';
import { InvestmentAccountCard, type InvestmentAccountCardProps } from './InvestmentAccountCard';

type Props = ModuleQuery & {
  isInvestmentAccountActive: boolean;
  investmentBalance?: Pick<InvestmentAccountCardProps, 'balances' | 'tmAccountId'> | null;
  /**
   * Undefined until the portfolio has loaded; the default of 0 then drops the holdings row.
   */
  holdingsValue?: number;
  orderedFromDeposits?: number;
};

export function InvestmentAccountsModule({
  isInvestmentAccountActive,
  investmentBalance,
  holdingsValue = 0,
  orderedFromDeposits = 0,
  isLoading,
  hasError,
  refetch,
}: Props) {
  const t = useTranslation();
  const title = t('investments.accountCard.title');

  // Comes before the loading test, so customers without an account see no skeleton. The hook also
  // sets this flag when the account look-up failed, which lets the error card below be reached.
  if (!isInvestmentAccountActive) return null;
  if (isLoading) return <LoadingCard title={title} />;
  if (hasError || !investmentBalance) return <ErrorCard title={title} refetch={refetch} />;
  const { balances, tmAccountId } = investmentBalance;
  return (
    <InvestmentAccountCard
      balances={balances}
      tmAccountId={tmAccountId}
      holdingsValue={holdingsValue}
      orderedFromDeposits={orderedFromDeposits}
    />
  );
}
