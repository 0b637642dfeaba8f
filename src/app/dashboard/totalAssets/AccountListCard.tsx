/*
 * Draws the dashboard card that lists a customer's accounts by group, with a new-fund offer below
 * when the list is short enough. The outer component reads the dashboard data and gives
 * SummaryCard the title, loading state and retry; the inner one mounts once a customer exists, so
 * its hooks can take one for granted. Pressing a row opens that group's drawer, which is rendered
 * inside the same list.
 */
import { StyleSheet, View } from 'react-native';
import { getToCreateNewFund } from '#/app/dashboard/banners/bannerActions';
import { goToAccounts } from '#/app/dashboard/holdings/accountActions';
import { GROUP_ICONS, getAccountGroups } from '#/app/dashboard/holdings/accountGroups';
import { useAccountGroupDrawer } from '#/app/dashboard/holdings/useAccountGroupDrawer';
import { CasaNewFundCampaignRewardType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { type DashboardCustomer, useDashboard } from '#/domain/customer/overview/useDashboard';
import { NewFundPromotionBannerItem } from '#/domain/deposits/newFunds/NewFundPromotionBannerItem';
import { useCasaNewFundCampaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import { AccountListItem } from './AccountListItem';
import { CARD_PADDING_HORIZONTAL } from './CardsCarousel';
import { SummaryCard } from './SummaryCard';
import '#/app/dashboard/holdings/texts';
import './texts';

/** So many leave room for the tall banner, and two more for the low one. */
const ROWS_ABOVE_TALL_BANNER = 3;
/**
 * With 3 groups or fewer the tall banner shows, with 4 or 5 the low one, and with 6 none.
 */
const ROWS_ABOVE_BANNER = 5;

export function AccountListCard() {
  const t = useTranslation();
  // While there is no customer, the && below hands that missing value on as children, and
  // SummaryCard then chooses between skeleton and error.
  const { customer, isLoading, refetch } = useDashboard();

  return (
    <SummaryCard
      title={t('dashboard.totalAssets.accountList')}
      onTitlePress={goToAccounts}
      isLoading={isLoading}
      onRetry={() => refetch()}
    >
      {customer && <AccountListCardComponent customer={customer} />}
    </SummaryCard>
  );
}

function AccountListCardComponent({ customer }: { customer: DashboardCustomer }) {
  const t = useTranslation();
  const { openGroup, groupDrawer } = useAccountGroupDrawer(customer);
  const groups = getAccountGroups(customer);

  return (
    <View style={styles.list}>
      {groups.map(({ kind, count, hkdAmount }) => (
        <AccountListItem
          key={kind}
          icon={GROUP_ICONS[kind]}
          label={t(`dashboard.group.${kind}`)}
          count={count}
          hkdAmount={hkdAmount}
          onPress={() => openGroup(kind)}
        />
      ))}
      {/* Whoever has every kind of account finds the offer behind the row of Ramplet. */}
      {groups.length <= ROWS_ABOVE_BANNER && <NewFundBanner isLow={groups.length > ROWS_ABOVE_TALL_BANNER} />}
      {groupDrawer}
    </View>
  );
}

function NewFundBanner({ isLow }: { isLow: boolean }) {
  // Takes the first campaign and ignores the rest; with no campaigns the destructuring yields
  // undefined and the banner is left out.
  const [campaign] = Object.values(useCasaNewFundCampaign().campaigns);
  if (!campaign) return null;
  const { denomination, upToReward } = campaign;

  return (
    <View style={[styles.banner, !isLow && styles.tallBanner]}>
      <NewFundPromotionBannerItem
        item={{
          denomination,
          isLow,
          maxRate: upToReward.cashInterestRate,
          onPress: () => getToCreateNewFund(CasaNewFundCampaignRewardType.Cash, denomination),
        }}
      />
    </View>
  );
}

/**
 * The auto top margin pushes the banner to the bottom of the stretched list. tallBanner comes
 * later in the style array, so its bottom padding replaces the banner's own.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  banner: { marginTop: 'auto', paddingHorizontal: CARD_PADDING_HORIZONTAL, paddingBottom: Spacings.S },
  tallBanner: { paddingTop: Spacings.S, paddingBottom: Spacings.M },
});
