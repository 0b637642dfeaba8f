import './texts';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { formatDateRange } from '#/components/dates/formatDateRange';
import { Steps } from '#/components/steps/Steps';
import { formatMessage } from '#/core/texts/formatMessage';
import { useLocale } from '#/core/texts/useLocale';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { KivIcon } from '#/designKit/icon/KivIcon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getDayCounterLabel } from '#/domain/cards/feeWaiver/campaignDays';

type Texts = { getCampaignTranslations: (prefix: string) => string };
type Dates = { campaignStartsAt: string; campaignEndsAt: string };

const DETAILS = 'cards.feeWaiverCampaign.details';

function DayCounter({ getCampaignTranslations: text, campaignDaysLeft }: Texts & { campaignDaysLeft: number }) {
  const label = getDayCounterLabel(campaignDaysLeft);
  const isOngoing = campaignDaysLeft > 0;
  return (
    <View style={[styles.pill, { backgroundColor: isOngoing ? Colors.Label.frequency : Colors.Supporting.grey200 }]}>
      {isOngoing && <KivIcon name="timer" size={14} color={Colors.Primary.black} />}
      <Text type="Label2MediumBlack" testID={label}>
        {formatMessage(text(`cards.feeWaiver.${label}`), { noOfDaysLeft: String(campaignDaysLeft) })}
      </Text>
    </View>
  );
}

function CampaignHeader(props: Texts & { campaignDaysLeft: number }) {
  const text = props.getCampaignTranslations;
  return (
    <View style={styles.block}>
      <Text type="H2BoldBlack" role="heading">
        {text('cards.rewards.feeWaiver.title')}
      </Text>
      <Text type="Label1LightBlack">{text('cards.rewards.feeWaiver.description')}</Text>
      <DayCounter {...props} />
    </View>
  );
}

function CampaignInstruction({ getCampaignTranslations: text }: Texts) {
  const item = (slug: string, name: KivIconName) => ({
    icon: { name, gradient: Gradients.Main.S1BlueBlue },
    title: text(`${DETAILS}.${slug}.title`),
    content: text(`${DETAILS}.${slug}.description`),
  });
  return (
    <Steps title={text(`${DETAILS}.title`)} items={[item('content1', 'creditCard'), item('content2', 'promotions')]} />
  );
}

function TargetSpend({ getCampaignTranslations: text }: Texts) {
  const uri = text('cards.feeWaiverCampaign.targetSpendIcon');
  return (
    <View style={[styles.row, styles.target]}>
      {uri ? <Image source={{ uri }} resizeMode="contain" aria-hidden style={styles.picture} /> : null}
      <View style={styles.words}>
        <Text type="Label1BoldBlack">{text(`${DETAILS}.targetSpend.title`)}</Text>
        <Text type="Label1LightBlack">{text(`${DETAILS}.targetSpend.description`)}</Text>
      </View>
    </View>
  );
}

function PromotionPeriod({ getCampaignTranslations: text, campaignStartsAt, campaignEndsAt }: Texts & Dates) {
  const locale = useLocale();
  return (
    <View style={styles.block}>
      <Text type="H4BoldBlack" role="heading">
        {text('cards.feeWaiverCampaign.promotionPeriod')}
      </Text>
      <View style={styles.row}>
        <KivIcon name="date" size={Spacings.ML} color={Colors.Primary.black} />
        <View style={styles.words}>
          <Text type="Label1LightBlack">{formatDateRange(campaignStartsAt, campaignEndsAt, locale)}</Text>
        </View>
      </View>
    </View>
  );
}

export function CampaignContent({
  children,
  ...props
}: Texts & Dates & { campaignDaysLeft: number; children?: ReactNode }) {
  return (
    <View style={styles.panel}>
      <CampaignHeader {...props} />
      <CampaignInstruction {...props} />
      <TargetSpend {...props} />
      <PromotionPeriod {...props} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: Spacings.L,
    padding: Spacings.L,
    borderRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
  block: { gap: Spacings.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.S,
    paddingVertical: Spacings.XXS,
    borderRadius: Theme.borderRadius.l,
  },
  target: {
    padding: Spacings.SM,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.l,
  },
  picture: { flex: 1, height: 80 },
  words: { flex: 3 },
});
