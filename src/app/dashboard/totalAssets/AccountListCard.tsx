import { ScrollView, StyleSheet, View } from 'react-native';
import { getToCreateNewFund } from '#/app/dashboard/banners/bannerActions';
import { goToAccounts } from '#/app/dashboard/holdings/accountActions';
import { GROUP_ICONS, getAccountGroups } from '#/app/dashboard/holdings/accountGroups';
import { useAccountGroupDrawer } from '#/app/dashboard/holdings/useAccountGroupDrawer';
import { CasaNewFundCampaignRewardType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import { type DashboardCustomer, useDashboard } from '#/domain/customer/overview/useDashboard';
import { NewFundPromotionBannerItem } from '#/domain/deposits/newFunds/NewFundPromotionBannerItem';
import { useCasaNewFundCampaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import { AccountListItem } from './AccountListItem';
import { CARD_HEIGHT, CARD_PADDING_HORIZONTAL } from './CardsCarousel';
import { SummaryCard } from './SummaryCard';
import '#/app/dashboard/holdings/texts';
import './texts';

/** So many leave room for the whole offer. */
const ROWS_ABOVE_OFFER = 3;

export function AccountListCard() {
  const t = useTranslation();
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
    <ScrollView nestedScrollEnabled contentContainerStyle={styles.list}>
      <View style={groups.length > ROWS_ABOVE_OFFER && styles.wholeCard}>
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
      </View>
      <NewFundBanner />
      {groupDrawer}
    </ScrollView>
  );
}

function NewFundBanner() {
  const [campaign] = Object.values(useCasaNewFundCampaign().campaigns);
  if (!campaign) return null;
  const { denomination, upToReward } = campaign;

  return (
    <View style={styles.banner}>
      <NewFundPromotionBannerItem
        item={{
          denomination,
          maxRate: upToReward.cashInterestRate,
          onPress: () => getToCreateNewFund(CasaNewFundCampaignRewardType.Cash, denomination),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  // All below the title, so that the edge of the card does not cut through the offer.
  wholeCard: { minHeight: CARD_HEIGHT - MIN_TOUCH_TARGET },
  banner: {
    marginTop: 'auto',
    paddingTop: Spacings.S,
    paddingHorizontal: CARD_PADDING_HORIZONTAL,
    paddingBottom: Spacings.M,
  },
});
