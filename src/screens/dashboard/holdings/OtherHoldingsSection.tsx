/*
 * Gathers the account groups named in KINDS into one section, with a row for each group that has
 * an amount. Pressing a row passes its kind to the drawer hook, whose element is rendered next to
 * the section. Amounts are shown in HKD, and the shared hide-balance setting applies to them.
 */
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { AccountItem } from '#/screens/accounts/pickers/AccountItem';
import { COMPACT_ROW } from '#/screens/accounts/pickers/COMPACT_ROW';
import { RowNote } from '#/screens/accounts/pickers/RowNote';
import type { DashboardCustomer } from '#/screens/dashboard/home/useDashboard';
import { useHideBalance } from '#/store/deposits/useHideBalance';
import { type AccountGroupKind, GROUP_ICONS, getAccountGroups } from './accountGroups';
import { Section } from './Section';
import { useAccountGroupDrawer } from './useAccountGroupDrawer';
import './texts';

/**
 * This list only selects; the rows keep the order in which getAccountGroups returns them. A kind
 * added here also needs a dashboard.group text, because the title key is built from its name.
 */
const KINDS: readonly AccountGroupKind[] = ['zuzuvOvuv', 'ramplet', 'investments'];

/** What counts towards the total and has no section of its own. */
export function OtherHoldingsSection({ customer }: { customer: DashboardCustomer }) {
  const t = useTranslation();
  const { hasHiddenBalance } = useHideBalance();
  const { openGroup, groupDrawer } = useAccountGroupDrawer(customer);

  // Only an exact zero is dropped, so a negative amount keeps its row: of 1200, 0 and -50, the
  // first and last remain.
  const groups = getAccountGroups(customer).filter(({ kind, hkdAmount }) => KINDS.includes(kind) && hkdAmount !== 0);
  if (groups.length === 0) return null;

  // The fragment keeps the drawer outside the section, so it is not laid out as one of its rows.
  // The note is limited to two kinds, and for investments titleDescription is false.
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
