/*
 * Draws one rule as a list row: useRuleData turns the rule into texts and icons, and Status adds
 * its pill.
 */
import { StyleSheet, View } from 'react-native';
import { IconWithBottomRightIcon } from '#/components/cornerIcon/IconWithBottomRightIcon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { Rule } from './Rule';
import { Status } from './Status';
import { useRuleData } from './useRuleData';

/**
 * Exported so that other layouts can reckon with the height of a row. It is a minimum: longer
 * texts make a row taller.
 */
export const RULE_ROW_HEIGHT = 80;

export function RuleItem({ rule, isAmountHidden }: { rule: Rule; isAmountHidden?: boolean }) {
  const { title, description, ...icons } = useRuleData(rule, isAmountHidden);
  // accessible joins the row into one element, so a screen reader reads title, description and
  // status together.
  return (
    <View accessible role="listitem" style={styles.row}>
      <IconWithBottomRightIcon {...icons} gradient="BrandDebit" direction="bottomRightToTopLeft" borderRadius="xl" />
      <View style={styles.texts}>
        <Text type="Label1BoldBlack">{title}</Text>
        <Text type="Label2LightGrey700">{description}</Text>
        <Status rule={rule} containerStyle={styles.status} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: RULE_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.ML,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.SM,
  },
  texts: { flex: 1 },
  status: { alignSelf: 'flex-start', marginTop: Spacings.XS },
});
