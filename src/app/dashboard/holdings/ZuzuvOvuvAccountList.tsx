import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { Divider } from '#/designKit/divider/Divider';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import type { ZuzuvOvuvBalance } from '#/domain/accounts/data/useZuzuvOvuvAccounts';
import { ZuzuvOvuvAccountItem } from '#/domain/accounts/pickers/ZuzuvOvuvAccountItem';

type Props = { balances: readonly ZuzuvOvuvBalance[]; hasHiddenAccountBalance?: boolean; beforeNavigate?: () => void };

const isHkd = ({ denomination }: ZuzuvOvuvBalance) => denomination === CurrencyCode.HKD;

export function ZuzuvOvuvAccountList({ balances, hasHiddenAccountBalance = false, beforeNavigate }: Props) {
  function open(denomination: CurrencyCode) {
    beforeNavigate?.();
    NavigationService.navigateWithParams(Routes.ZuzuvOvuvAccount, { denomination });
  }

  return (
    <NonScrollableList
      data={[...balances.filter(isHkd), ...balances.filter((balance) => !isHkd(balance))]}
      keyExtractor={({ item }) => item.denomination}
      rowSeparator={<Divider mx="L" />}
      renderItem={({ item }) => (
        <ZuzuvOvuvAccountItem
          {...item}
          hasHiddenAccountBalance={hasHiddenAccountBalance}
          onPress={() => open(item.denomination)}
        />
      )}
    />
  );
}
