/*
 * Explains what a campaign pays, using one example amount for its tiles and table. The reward
 * tiles show the total over all phases for each type on offer, and the table breaks the selected
 * type down by phase. The selection belongs to the parent, which hears of changes through
 * setRewardType; only the table's drawer and the row it explains are held here. Closing notes
 * include the campaign's minimum amount.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionView } from '#/components/cardPage/SectionView';
import { amountWithCurrency } from '#/components/numbers/money';
import { CasaNewFundCampaignRewardType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { Campaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import { ConfirmationInfoRows } from '../../timeDeposits/ConfirmationInfoRows';
import { ExplainingDrawer } from '../ExplainingDrawer';
import { useFormatReward } from '../useFormatReward';
import { EXAMPLE_AMOUNT, getDayLabels, getPhaseValues, getRewardTypes, getTotalReward } from './offerRules';
import { RewardButtons } from './RewardButtons';

type Props = {
  campaign: Campaign;
  /**
   * With two types on offer it must be one of them, or neither tile shows as selected.
   */
  rewardType: CasaNewFundCampaignRewardType;
  setRewardType: (rewardType: CasaNewFundCampaignRewardType) => void;
};

export function PricingSection({ campaign, rewardType, setRewardType }: Props) {
  const t = useTranslation();
  const formatReward = useFormatReward();
  const { denomination } = campaign;
  // The figure is 10,000 in whichever currency the campaign has, with no conversion.
  const amount = amountWithCurrency(EXAMPLE_AMOUNT, denomination);

  // Each option carries its total ready formatted, so RewardButtons needs to know nothing about
  // phases or rates.
  const rewardOptions = getRewardTypes(campaign).map((key) => ({
    key,
    label: t(`accounts.newFunds.reward.${key}`),
    rewardAmount: (
      <Text type="BodyBoldBlack" hasTabularFigures>
        {formatReward(getTotalReward(campaign, key, EXAMPLE_AMOUNT), { rewardType: key, denomination })}
      </Text>
    ),
    drawerTitle: t(`accounts.newFunds.reward.${key}`),
    drawerDescription: t(`accounts.newFunds.reward.${key}.description`),
  }));

  return (
    <View style={styles.section}>
      <Text type="Label1MediumBlack">{t('accounts.newFunds.detail.example', { amount })}</Text>
      <RewardButtons rewardOptions={rewardOptions} rewardType={rewardType} setRewardType={setRewardType} />
      <PricingTable campaign={campaign} rewardType={rewardType} />
      <PricingInsights campaign={campaign} />
    </View>
  );
}

/**
 * Doesn't take setRewardType, as it only displays the choice.
 */
function PricingTable({ campaign: { campaignPhases, denomination }, rewardType }: Omit<Props, 'setRewardType'>) {
  const t = useTranslation();
  const drawer = useIsVisible();
  // Holds the row's index rather than its text, so the drawer's wording follows the current
  // campaign and reward type.
  const [explained, setExplained] = useState(0);
  const isCash = rewardType === CasaNewFundCampaignRewardType.Cash;

  // Title, value and description draw on the same values. The phase's place among the others picks
  // the wording, and the reward type picks between the cash and zephyr texts.
  const rows = campaignPhases.map((phase, index) => {
    const values = { ...getPhaseValues(phase, index), amount: amountWithCurrency(EXAMPLE_AMOUNT, denomination) };
    const { dayLabel, cashDescriptionLabel, zephyrDescriptionLabel } = getDayLabels(index, campaignPhases.length);
    return {
      index,
      title: t(dayLabel, values),
      value: t(`accounts.newFunds.enrolment.header.progress.${isCash ? 'cash' : 'zephyr'}`, values),
      description: t(isCash ? cashDescriptionLabel : zephyrDescriptionLabel, values),
    };
  });

  // Picks the row, then shows the one drawer that the rows share.
  function explain(index: number) {
    setExplained(index);
    drawer.show();
  }

  // The optional chaining on the drawer's texts covers a table without rows, or an index left over
  // from a campaign with more phases.
  return (
    <View>
      <SectionView>
        {rows.map(({ index, title, value }) => (
          <KeyValueField
            key={index}
            py="SM"
            keyTitle={title}
            value={value}
            hasLabelIcon
            onLabelIconPress={() => explain(index)}
          />
        ))}
      </SectionView>
      <ExplainingDrawer {...drawer} title={rows[explained]?.title} description={rows[explained]?.description} />
    </View>
  );
}

/**
 * Uses the campaign's own minimum, not the example amount above.
 */
function PricingInsights({ campaign: { minAmount, denomination } }: Pick<Props, 'campaign'>) {
  const t = useTranslation();
  const amount = amountWithCurrency(minAmount, denomination);
  return (
    <View style={styles.insights}>
      <ConfirmationInfoRows
        items={[
          { icon: 'addMoney', label: t('accounts.newFunds.detail.insight.newFunds', { amount }) },
          { icon: 'lockOn', label: t('accounts.newFunds.detail.insight.held') },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Spacings.SM }, insights: { marginTop: Spacings.SM } });
