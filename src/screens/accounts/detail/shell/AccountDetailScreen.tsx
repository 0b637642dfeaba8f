import '#/domain/payments/rules/texts';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  AccountDetailFrame,
  type AccountDetailFrameProps,
  activitiesOf,
} from '#/domain/activities/accountPage/AccountDetailFrame';
import type { Rule } from '#/domain/payments/rules/Rule';
import { DebitRulesCard } from './DebitRulesCard';
import { InterestCard } from './InterestCard';

export type AccountDetailScreenProps = Omit<AccountDetailFrameProps, 'below'> & {
  /** Absent while they load; null for an account that has no rules card. */
  rules: readonly Rule[] | null | undefined;
  /** Given while the rules have failed to load. */
  onRetryRules?: () => unknown;
  onAddRulePress?: () => void;
  interestRate?: number;
  interestEarnedCurrentMonth?: number | null;
};

/** The screen of an account that holds deposits: it earns interest, and rules may pay from it. */
export function AccountDetailScreen({
  rules,
  onRetryRules,
  onAddRulePress,
  interestRate,
  interestEarnedCurrentMonth,
  children,
  ...account
}: AccountDetailScreenProps) {
  const t = useTranslation();
  const rulesCard =
    rules !== null &&
    (onRetryRules ? (
      <ErrorCard title={t('payment.rules.label')} refetch={onRetryRules} />
    ) : (
      <DebitRulesCard
        rules={rules}
        accountParams={account.id ? { accountId: account.id } : undefined}
        activitiesFilter={activitiesOf(account)}
        onAddRulePress={onAddRulePress}
      />
    ));

  return (
    <AccountDetailFrame {...account} below={rulesCard}>
      <InterestCard
        isLoading={account.isLoading}
        currencyCode={account.currencyCode}
        interestRate={interestRate}
        interestEarnedCurrentMonth={interestEarnedCurrentMonth}
      />
      {children}
    </AccountDetailFrame>
  );
}
