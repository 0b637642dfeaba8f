/*
 * Lays out the page of a cumulative spending campaign: heading, merchants, steps, period and one
 * box per reward tier. Its words and picture addresses come from `getCampaignTranslations`, looked
 * up under one common stem. `CampaignContent` spreads its props to every part, and each takes what
 * it needs. Parts that depend on optional data, such as the pictures and the period, leave
 * themselves out when it is missing.
 */
import { Image, StyleSheet, View } from 'react-native';
import { formatDateRange } from '#/components/dates/formatDateRange';
import { formatDecimal } from '#/components/numbers/decimalText';
import { Steps } from '#/components/steps/Steps';
import { formatMessage } from '#/core/texts/formatMessage';
import { useLocale } from '#/core/texts/useLocale';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { ProgressStatus } from '#/domain/rewards/campaigns/ProgressDataType';
import { DateLeftPill } from '#/domain/rewards/campaigns/pills';
import type { SpendTierFragment } from './cumulativeSpend.generated';

/** `getCampaignTranslations` gives the campaign's own text under a stem, or "". */
type Texts = { getCampaignTranslations: (stem: string) => string };
/** A campaign may have no end yet. */
type Dates = { campaignStartsAt?: string | null; campaignEndsAt?: string | null };

/**
 * Slugs are appended to this, so the first step's title is found under
 * `cards.cumulativeCampaign.details.content1.title`.
 */
const STEM = 'cards.cumulativeCampaign';

/**
 * Both dates are needed: null, undefined or "" in either gives false, and the header's pill is
 * told not to show the days left.
 */
const hasPeriod = ({ campaignStartsAt, campaignEndsAt }: Dates) => Boolean(campaignStartsAt && campaignEndsAt);

function CampaignHeader({ getCampaignTranslations: text, ...props }: Texts & Dates & { campaignDaysLeft: number }) {
  return (
    <View style={styles.block}>
      <Text type="H2BoldBlack" role="heading">
        {text(`${STEM}.title`)}
      </Text>
      <Text type="Label1LightBlack">{text(`${STEM}.description`)}</Text>
      <DateLeftPill status={ProgressStatus.Active} showDaysLeft={hasPeriod(props)} daysLeft={props.campaignDaysLeft} />
    </View>
  );
}

/**
 * The text under this key is an image address, and "" means the campaign has no such picture.
 */
function MerchantIcons({ getCampaignTranslations: text }: Texts) {
  const uri = text(`${STEM}.merchantIcons`);
  return uri ? <Image source={{ uri }} resizeMode="contain" aria-hidden style={styles.merchants} /> : null;
}

function CampaignInstruction({ getCampaignTranslations: text }: Texts) {
  // The slug picks the texts and the name picks the icon; the two are paired in the list below,
  // whose order is the order of the steps.
  const step = (slug: string, name: 'creditCard' | 'promotions') => ({
    icon: { name, gradient: Gradients.Main.S1BlueBlue },
    title: text(`${STEM}.details.${slug}.title`),
    content: text(`${STEM}.details.${slug}.description`),
  });
  return (
    <Steps
      title={text(`${STEM}.details.title`)}
      items={[step('content1', 'creditCard'), step('content2', 'promotions')]}
    />
  );
}

function PromotionPeriod({ getCampaignTranslations: text, campaignStartsAt, campaignEndsAt }: Texts & Dates) {
  const locale = useLocale();
  // The dates are tested here again instead of through `hasPeriod`, because its plain boolean
  // would not tell the compiler that both are strings. It stands after `useLocale`, so that the
  // hook runs on every render.
  if (!campaignStartsAt || !campaignEndsAt) return null;
  return (
    <View style={styles.period}>
      <Text type="H4BoldBlack" role="heading">
        {text(`${STEM}.promotionPeriod`)}
      </Text>
      <View style={styles.range}>
        <Icon name="date" size={16} />
        <View style={styles.words}>
          <Text type="Label1LightBlack">{formatDateRange(campaignStartsAt, campaignEndsAt, locale)}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The campaign's texts serve as templates shared by all tiers; each tier brings its own two
 * values, formatted as decimals before they are filled in.
 */
function TargetSpend({ getCampaignTranslations: text, thresholdValue, rewardValue }: Texts & SpendTierFragment) {
  const uri = text(`${STEM}.targetSpendIcon`);
  return (
    <View style={styles.target}>
      {uri ? <Image source={{ uri }} resizeMode="contain" aria-hidden style={styles.picture} /> : null}
      <View style={styles.targetTexts}>
        <Text type="Label1BoldBlack">
          {formatMessage(text(`${STEM}.details.targetSpend.title`), { thresholdValue: formatDecimal(thresholdValue) })}
        </Text>
        <Text type="Label1LightBlack">
          {formatMessage(text(`${STEM}.details.targetSpend.description`), { rewardValue: formatDecimal(rewardValue) })}
        </Text>
      </View>
    </View>
  );
}

type Props = Texts & Dates & { campaignDaysLeft: number; rewardTiers: readonly SpendTierFragment[] };

/**
 * `rewardTiers` is taken out first, so the parts get the rest. In each box the tier is spread
 * after the shared props, so its fields would win over any of the same name. An empty list leaves
 * an empty block, which still takes part in the card's gaps.
 */
export function CampaignContent({ rewardTiers, ...props }: Props) {
  return (
    <View style={styles.card}>
      <CampaignHeader {...props} />
      <MerchantIcons {...props} />
      <CampaignInstruction {...props} />
      <PromotionPeriod {...props} />
      <View style={styles.block}>
        {rewardTiers.map((tier) => (
          <TargetSpend key={tier.id} {...props} {...tier} />
        ))}
      </View>
    </View>
  );
}

/**
 * The merchants' picture follows its ratio up to the limit: 300 wide gives about 228 high, and 342
 * reaches the 260 at which it stops growing. In a tier's box the texts get twice the picture's
 * share of the width, or all of it when there is no picture.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacings.L,
    paddingTop: Spacings.XXL,
    paddingHorizontal: Spacings.L,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  block: { gap: Spacings.S },
  merchants: { width: '100%', maxHeight: 260, aspectRatio: 342 / 260 },
  period: { gap: Spacings.SM },
  range: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, marginBottom: Spacings.L },
  words: { flex: 1 },
  target: {
    flexDirection: 'row',
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  picture: { flex: 1, height: 80 },
  targetTexts: { flex: 2, gap: Spacings.XS, justifyContent: 'center', marginHorizontal: Spacings.M },
});
