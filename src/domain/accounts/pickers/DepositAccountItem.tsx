import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { convertStringToBackgroundPatternType } from '../avatar/patterns';
import { getCurrencyBalance } from '../data/accountBalances';
import { useCurrencyCode } from '../data/currencyTexts';
import { getAccountName } from '../data/getAccountName';
import type { DepositAccount } from '../data/useDepositAccounts';
import type { AccountItemProps } from './AccountItem';
import { MainAccountItem } from './MainAccountItem';
import { SubAccountItem } from './SubAccountItem';

type Props = Omit<AccountItemProps, 'title' | 'balance' | 'currency' | 'status' | 'amountDescription'> & {
  account: DepositAccount;
  currency: CurrencyCode;
};

/** The row of a main account or a goal, with what it holds in `currency`. */
export function DepositAccountItem({ account, currency, ...props }: Props) {
  const t = useTranslation();
  const currencyLabel = useCurrencyCode(currency);
  const isHkd = currency === CurrencyCode.HKD;
  const row = {
    ...props,
    title: getAccountName(t, account, isHkd ? undefined : currencyLabel),
    balance: getCurrencyBalance(currency, account.currencyBalances)?.balance ?? 0,
    currency,
    status: account.status,
  };

  if (account.__typename === 'MainAccount') {
    return <MainAccountItem {...row} backgroundFlag={isHkd ? undefined : currency} />;
  }
  return (
    <SubAccountItem
      {...row}
      goalEndDate={account.goalEndDate}
      // Targets are set in Hong Kong dollars.
      targetAmount={isHkd ? account.targetAmount : undefined}
      backgroundPattern={convertStringToBackgroundPatternType(account.backgroundPattern)}
      avatarProps={{ accountId: account.id, avatar: account.avatar }}
    />
  );
}
