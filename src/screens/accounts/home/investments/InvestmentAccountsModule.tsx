import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { ErrorCard } from '#/screens/accounts/home/modules/ErrorCard';
import { LoadingCard } from '#/screens/accounts/home/modules/LoadingCard';
import type { ModuleQuery } from '#/screens/accounts/home/modules/ModuleQuery';
import { InvestmentAccountCard, type InvestmentAccountCardProps } from './InvestmentAccountCard';

type Props = ModuleQuery & {
  isInvestmentAccountActive: boolean;
  investmentBalance?: InvestmentAccountCardProps | null;
};

export function InvestmentAccountsModule({
  isInvestmentAccountActive,
  investmentBalance,
  isLoading,
  hasError,
  refetch,
}: Props) {
  const t = useTranslation();
  const title = t('investments.accountCard.title');

  if (!isInvestmentAccountActive) return null;
  if (isLoading) return <LoadingCard title={title} />;
  if (hasError || !investmentBalance) return <ErrorCard title={title} refetch={refetch} />;
  return <InvestmentAccountCard balances={investmentBalance.balances} tmAccountId={investmentBalance.tmAccountId} />;
}
