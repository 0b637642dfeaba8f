/*
 * Lists what each ranked tier asks for by one criterion. The criterion chooses both the headings
 * and the field read from each requirement, so one component serves trading volume and holdings
 * alike. Rows keep the order in which the requirements come.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { InvestmentTierRequirementsQuery } from '../feeTiers.generated';
import { isRankedTier, TIER_CRITERIA_TABLE_TRANSLATION_MAP, TIER_NAMES, TierCriteriaTypes } from '../tiers';

type Props = {
  /**
   * Limited to the keys of the map of texts, so a criterion without headings does not compile.
   */
  criterion: keyof typeof TIER_CRITERIA_TABLE_TRANSLATION_MAP;
  requirements: InvestmentTierRequirementsQuery['getInvestmentTierRequirements'];
};

export function CriteriaTable({ criterion, requirements }: Props) {
  const t = useTranslation();
  const { title, headerTitle, headerSubTitle } = TIER_CRITERIA_TABLE_TRANSLATION_MAP[criterion];
  return (
    <View style={styles.table}>
      <Text type="H4MediumBlack" role="heading">
        {t(title)}
      </Text>
      <View style={[styles.row, styles.head]}>
        <Text type="Label2MediumBlack">{t(headerTitle)}</Text>
        <Text type="Label2LightGrey700" textAlign="right">
          {t(headerSubTitle)}
        </Text>
      </View>
      {requirements.map(({ tierId, transactionVolume, aumHoldings }) => {
        // The requirements can include tiers outside the ranking; these get no row.
        if (!isRankedTier(tierId)) return null;
        // Every criterion other than TRANSACTION_VOLUME reads the holdings, so a further one would
        // need its own case here.
        const { amount, currency } =
          criterion === TierCriteriaTypes.TRANSACTION_VOLUME ? transactionVolume : aumHoldings;
        // An amount of 0 is written as the word for none instead of as money. A tier that has no
        // entry in TIER_NAMES goes by the basic name.
        return (
          <View key={tierId} style={styles.row}>
            <Text type="Label1LightBlack">
              {t(TIER_NAMES.get(tierId)?.tierName ?? 'investments.fee.tier.name.basic')}
            </Text>
            <Text type="Label1BoldBlack" textAlign="right" hasTabularFigures>
              {amount > 0
                ? formatCurrency(amount, currency, undefined, 0)
                : t('investments.fee.tier.learnMore.page.table.none')}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * A minimum height is enough here, as name and amount share a row and have no second column to
 * stay level with.
 */
const styles = StyleSheet.create({
  table: { gap: Spacings.XS },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.M,
    minHeight: 36,
  },
  head: { borderBottomWidth: 1, borderBottomColor: Colors.Supporting.grey200 },
});
