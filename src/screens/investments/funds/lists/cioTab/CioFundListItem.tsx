/*
 * Renders a row of the CIO fund list, led by the name, description and colour of the fund's type
 * instead of the fund's own name. The type is worked out from the tags by cioTypeOf, and the
 * texts, colour and test ID follow from it. FundGroupListItem does the rest of the row and is told
 * to hide tags and risk.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { MutualFundLanguage, MutualFundTag } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useMutualFundLanguage } from '../../common/fundLanguage';
import type { RenderCustomItemProps } from '../groupList/FundGroupList';
import { FundGroupListItem } from '../groupList/FundGroupListItem';
import { cioTypeOf } from './cioFundGroups';

/**
 * The lookup by type has no fallback, so each type that cioTypeOf can return needs a colour here,
 * besides its name and description texts.
 */
const COLORS = {
  [MutualFundTag.CioFundConservative]: Colors.Primary.brand,
  [MutualFundTag.CioFundIncome]: Colors.Primary.blue,
  [MutualFundTag.CioFundBalanced]: Colors.Accounts.borrow,
  [MutualFundTag.CioFundGrowth]: Colors.Accounts.loan,
};

/**
 * Gives no config when the tags yield no type, so callers must cope with its absence.
 */
export function useCioFundTypeConfig(tags: readonly MutualFundTag[] | null | undefined) {
  const t = useTranslation();
  const type = cioTypeOf({ tags });
  return (
    type && {
      name: t(`mutualFunds.cioFunds.type.${type}.name`),
      description: t(`mutualFunds.cioFunds.type.${type}.description`),
      indicatorColor: COLORS[type],
      testID: `cio_fund_${type}`,
    }
  );
}

export function CioFundListItem({ item, returnPeriodLabel, onPress }: RenderCustomItemProps) {
  // English stands in while no language is known, because the fund's names are looked up by
  // language.
  const language = useMutualFundLanguage() ?? MutualFundLanguage.En;
  // Without a config the bar turns transparent but keeps its width, so the name stays in line with
  // the other rows. The fund group's own name is then shown, without a description.
  const config = useCioFundTypeConfig(item.tags);
  return (
    <FundGroupListItem
      item={item}
      language={language}
      returnPeriodLabel={returnPeriodLabel}
      onPress={onPress}
      tagsHidden
      riskHidden
      renderNameView={() => (
        <View style={styles.name}>
          <View style={[styles.bar, { backgroundColor: config?.indicatorColor ?? Colors.Primary.transparent }]} />
          <View style={styles.texts}>
            <Text type="Label1MediumBlack" testID={config?.testID}>
              {config?.name ?? item.fundGroupNameByLanguage[language]}
            </Text>
            {config?.description ? <Text type="Label2MediumGrey700">{config.description}</Text> : null}
          </View>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  // The bar starts at the card's edge.
  name: { flexDirection: 'row', alignSelf: 'stretch', gap: Spacings.SM, marginLeft: -Spacings.M },
  bar: { width: 4, borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  texts: { flex: 1 },
});
