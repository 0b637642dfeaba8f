/*
 * Provides the detail screens for card and investment campaigns, and the screen that confirms an
 * enrolment. Both detail screens read their own list of campaigns and hand it to the shared detail
 * page, along with a test for enrolment and a way to draw progress. The page calls the progress
 * part only for customers who have joined.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Spacings } from '#/designKit/theme/Spacings';
import { CrossSalesBanner } from '#/domain/content/banners/CrossSalesBanner';
import {
  useZephyrCashbackCampaignsQuery,
  useZephyrInvestmentCampaignsQuery,
} from '#/domain/rewards/zephyr/zephyrCampaigns.generated';
import { CampaignDetailPage } from './CampaignDetailPage';
import { useGetZephyrInvestmentsCampaignsProgressTable } from './useGetZephyrInvestmentsCampaignsProgressTable';
import type { CardMilesCampaign, InvestmentMilesCampaign, ZephyrCampaignContent } from './zephyrProgress';

/**
 * The detail screens read from the network, so that enrolment and spending are not taken from an
 * older cached answer.
 */
const FRESH = { fetchPolicy: 'network-only' } as const;

/**
 * Progress for a card campaign is one figure, the eligible spending so far.
 */
export function CampaignDetailContent({ campaign }: { campaign: CardMilesCampaign }) {
  const t = useTranslation();
  // No record, or a record without a total, counts as 0, so an amount is shown in either case.
  const spent = campaign.customerEligibleSpendRecord?.totalEligibleSpend ?? 0;
  return <KeyValueField keyTitle={t('cards.zephyr.campaign.spent')} value={amountWithCurrency(spent, 'HKD')} />;
}

type InvestmentContentProps = { campaign: InvestmentMilesCampaign; content: ZephyrCampaignContent };

/**
 * Progress for an investment campaign is a table whose rows depend on the campaign's type.
 */
export function InvestmentsCampaignDetailContent({ campaign, content }: InvestmentContentProps) {
  const { type, eligibleSpendRecord } = campaign;
  const rows = useGetZephyrInvestmentsCampaignsProgressTable({
    type,
    campaignDetailsContent: content,
    eligibleSpendRecord,
  });
  // Used when the hook gives no rows for the type: one row with the total spending under the first
  // title from the texts. An empty list of rows would not bring it in, since only null or
  // undefined does.
  const fallback = [
    { keyTitle: content.progressTableKey1, value: amountWithCurrency(eligibleSpendRecord?.totalEligibleSpend, 'HKD') },
  ];
  // The title serves as the key, so titles within one table must differ.
  return (
    <View>
      {(rows ?? fallback).map((row) => (
        <KeyValueField key={row.keyTitle} {...row} />
      ))}
    </View>
  );
}

/**
 * A campaign counts as joined when its spend record is not null, even if nothing has been spent
 * yet.
 */
export function ZephyrCashbackCampaignDetailScreen({ route }: ScreenProps<'ZephyrCashbackCampaignDetailScreen'>) {
  const query = useQueryState(useZephyrCashbackCampaignsQuery(FRESH), (data) => data.zephyrCampaignsV2);
  return (
    <CampaignDetailPage
      boundedContext="cards"
      campaignId={route.params.campaignId}
      query={query}
      isEnrolled={({ customerEligibleSpendRecord }) => customerEligibleSpendRecord !== null}
      renderProgress={(campaign) => <CampaignDetailContent campaign={campaign} />}
    />
  );
}

/**
 * The same page with investment data. The record has another field name here, and the progress
 * part needs the campaign's texts as well, for its row titles.
 */
export function ZephyrInvestmentCampaignDetailScreen({ route }: ScreenProps<'ZephyrInvestmentCampaignDetailScreen'>) {
  const query = useQueryState(useZephyrInvestmentCampaignsQuery(FRESH), (data) => data.zephyrInvestmentCampaigns);
  return (
    <CampaignDetailPage
      boundedContext="investments"
      campaignId={route.params.campaignId}
      query={query}
      isEnrolled={({ eligibleSpendRecord }) => eligibleSpendRecord !== null}
      renderProgress={(campaign, content) => <InvestmentsCampaignDetailContent campaign={campaign} content={content} />}
    />
  );
}

/**
 * Confirms the enrolment without reading any route parameters. The button goes back one screen,
 * and a banner for the Zephyr_Done location sits in the footer.
 */
export function ZephyrCampaignEnrolledScreen() {
  const t = useTranslation();
  return (
    <SuccessScreen
      image="zephyrRegisterSuccess"
      title={t('cards.zephyr.campaign.enrolled.title')}
      subtitle={t('cards.zephyr.campaign.enrolled.description')}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
      footer={
        <View style={styles.offer}>
          <CrossSalesBanner location={CrossSellBannerLocation.Zephyr_Done} />
        </View>
      }
    />
  );
}

/**
 * Sets the banner in from the sides of the footer.
 */
const styles = StyleSheet.create({ offer: { paddingHorizontal: Spacings.L } });
