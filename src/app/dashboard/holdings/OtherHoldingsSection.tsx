import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { AccountItem } from '#/domain/accounts/pickers/AccountItem';
import { RowNote } from '#/domain/accounts/pickers/RowNote';
import type { DashboardCustomer } from '#/domain/customer/overview/useDashboard';
import { type AccountGroupKind, GROUP_ICONS, getAccountGroups } from './accountGroups';
import { Section } from './Section';
import { useAccountGroupDrawer } from './useAccountGroupDrawer';
import './texts';

const KINDS: readonly AccountGroupKind[] = ['zuzuvOvuv', 'ramplet', 'credit', 'investments'];

/** What counts towards the total and has no section of its own. */
export function OtherHoldingsSection({ customer }: { customer: DashboardCustomer }) {
  const t = useTranslation();
  const { hasHiddenBalance } = useHideBalance();
  const { openGroup, groupDrawer } = useAccountGroupDrawer(customer);

  const groups = getAccountGroups(customer).filter(({ kind, hkdAmount }) => KINDS.includes(kind) && hkdAmount !== 0);
  if (groups.length === 0) return null;

  return (
    <>
      <Section title={t('dashboard.holdings.others')}>
        {groups.map(({ kind, hkdAmount }) => (
          <AccountItem
            key={kind}
            {...COMPACT_ROW}
            title={t(`dashboard.group.${kind}`)}
            titleDescription={
              (kind === 'zuzuvOvuv' || kind === 'ramplet') && <RowNote>{t(`dashboard.group.${kind}.note`)}</RowNote>
            }
            balance={hkdAmount}
            currency={CurrencyCode.HKD}
            icon={GROUP_ICONS[kind]}
            hasHiddenAccountBalance={hasHiddenBalance}
            onPress={() => openGroup(kind)}
          />
        ))}
      </Section>
      {groupDrawer}
    </>
  );
}
