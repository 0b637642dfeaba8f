import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { Divider } from '#/designKit/divider/Divider';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import type { DepositAccount } from '../data/useDepositAccounts';
import { DepositAccountItem } from './DepositAccountItem';

export const ACCOUNT_LIST_CURRENCY_CODE = CurrencyCode.HKD;
/** Nothing uses it yet. */
export const DEFAULT_CURRENCIES: readonly CurrencyCode[] = [ACCOUNT_LIST_CURRENCY_CODE];

/** What stands under a row, by the account's id. */
export type ItemChildren = Readonly<Record<string, ReactNode>>;

export type SelectAccountListProps = {
  /** What the account is for. */
  'aria-label': string;
  /** In the order of `getSortedAccounts`. */
  accounts: readonly DepositAccount[];
  currency?: CurrencyCode;
  selectedAccountId?: string;
  onSelect: (account: DepositAccount) => void;
  /** True for an account that holds too little: its row says so and cannot be chosen. */
  isAccountDisabled?: (account: DepositAccount) => boolean;
  hasHiddenAccountBalance?: boolean;
  itemChildren?: ItemChildren;
};

export function SelectAccountList({
  accounts,
  currency = ACCOUNT_LIST_CURRENCY_CODE,
  selectedAccountId,
  onSelect,
  isAccountDisabled,
  hasHiddenAccountBalance,
  itemChildren,
  ...group
}: SelectAccountListProps) {
  return (
    <View {...group} role="radiogroup">
      <NonScrollableList
        data={accounts}
        keyExtractor={({ item }) => item.id}
        rowSeparator={<Divider mx="L" />}
        renderItem={({ item }) => (
          <>
            <DepositAccountItem
              account={item}
              currency={currency}
              isSelected={item.id === selectedAccountId}
              isDisabled={isAccountDisabled?.(item)}
              hasHiddenAccountBalance={hasHiddenAccountBalance}
              onPress={() => onSelect(item)}
            />
            {itemChildren?.[item.id]}
          </>
        )}
      />
    </View>
  );
}
