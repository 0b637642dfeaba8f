/*
 * Draws one plan as a row that opens its detail screen by id when pressed. The rule brings the
 * kind, amount, days and status, while the name goes through useInvestmentRuleProductName, where a
 * name supplied by the caller comes first. The caller can also say that a name is still loading,
 * and then a skeleton takes the place of the name alone while the rest of the row stays readable.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { InvestmentRuleStatus } from '#/core/graphql/schema.generated';
import { Journey } from '#/core/log/logTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';
import { useShareClassTranslation } from '#/domain/funds/useShareClassTranslation';
import { useRunDaysText } from '../controls/useRunDaysText';
import { getRecurringOrderDateLabel, type InvestmentRule } from './investmentRules';
import { RULE_ICONS } from './ruleIcons';
import { type GetProductNameFunction, useInvestmentRuleProductName } from './useInvestmentRuleProductName';

/**
 * Takes the whole rule, so that a list of mixed kinds can hold back some names and show the others
 * at once.
 */
export type RuleNameLoadingPredicate = (rule: InvestmentRule) => boolean;

export type InvestmentRuleListItemProps = {
  rule: InvestmentRule;
  /**
   * May return undefined, for instance for a basket whose name has not arrived; the name then
   * falls back to what the product code gives.
   */
  getProductName?: GetProductNameFunction;
  isNameLoading?: RuleNameLoadingPredicate;
};

export function InvestmentRuleListItem({ rule, getProductName, isNameLoading }: InvestmentRuleListItemProps) {
  const t = useTranslation();
  const writeRunDays = useRunDaysText();
  const { id, productType, productCode, shareClass, status, amount, currency, daysOfMonth } = rule;
  const name = useInvestmentRuleProductName(productType, productCode, getProductName);
  // The skeleton gets the line height of the name's own font, so a name of one line replaces it
  // without moving the row.
  const nameHeight = useFont('Label1MediumBlack').lineHeight;
  const translateShareClass = useShareClassTranslation(Journey.RECURRING_INVESTMENT_RULE);
  // The days are worded first and then set into a sentence that depends on the kind of product. If
  // the wording of the days is empty, getRecurringOrderDateLabel answers with the text for a
  // single purchase.
  const schedule = writeRunDays(daysOfMonth, (date) => getRecurringOrderDateLabel({ productType, date, t }));

  // A product type that RULE_ICONS doesn't know gets the general 'investments' icon. Only an
  // active rule has a positive pill; a completed one is drawn like a cancelled one and differs
  // only in its text.
  return (
    <PressableOpacity
      onPress={() => NavigationService.navigateWithParams(Routes.InvestmentRule, { id })}
      viewStyle={styles.row}
    >
      <IconCircle
        icon={RULE_ICONS[productType] ?? 'investments'}
        size={20}
        padding={10}
        color={Colors.Primary.brand}
        backgroundColor={Colors.Supporting.selection}
      />
      <View style={styles.middle}>
        {isNameLoading?.(rule) ? (
          <RectangleLoadingSkeleton width={120} height={nameHeight} borderRadius="m" />
        ) : (
          <Text type="Label1MediumBlack">{name}</Text>
        )}
        {shareClass && <Text type="Label2LightGrey700">{translateShareClass(shareClass, currency)}</Text>}
        <Text type="Label2LightGrey700">{schedule}</Text>
        <Text type="Label2BoldBlack" hasTabularFigures>
          {amountWithCurrency(amount, currency)}
        </Text>
      </View>
      <Pill
        text={t(`investments.recurringRule.status.${status}`)}
        type={status === InvestmentRuleStatus.Active ? PillType.POSITIVE : PillType.FAILED}
        containerStyle={styles.pill}
      />
    </PressableOpacity>
  );
}

/**
 * The middle column takes the width left by icon and pill, so long names wrap there. The pill
 * leaves the centred line and sits at the bottom of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, paddingVertical: Spacings.M },
  middle: { flex: 1, gap: 2 },
  pill: { alignSelf: 'flex-end' },
});
