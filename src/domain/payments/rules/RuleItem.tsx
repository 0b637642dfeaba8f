import { StyleSheet, View } from 'react-native';
import { IconWithBottomRightIcon } from '#/components/cornerIcon/IconWithBottomRightIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { Rule } from './Rule';
import { Status } from './Status';
import { useRuleData } from './useRuleData';

export const RULE_ROW_HEIGHT = 80;

/** Below this, or with a headline or a caller's longer text, a pill beside the texts would leave them a word to the line. */
const MIN_WIDTH_FOR_SIDE_PILL = 375;

type Props = { rule: Rule; note?: string; enableButton?: boolean; isAmountHidden?: boolean };

export function RuleItem({ rule, note, enableButton = false, isAmountHidden }: Props) {
  const t = useTranslation();
  const { width } = useDimensions();
  const { title, headline, description, buttonTS, ...icon } = useRuleData(rule, isAmountHidden);
  const onButtonPress = enableButton ? rule._onButtonPress : undefined;
  const isPillBelow = Boolean(onButtonPress || rule._pillProps || headline) || width < MIN_WIDTH_FOR_SIDE_PILL;

  return (
    <View style={styles.row}>
      <IconWithBottomRightIcon {...icon} direction="bottomRightToTopLeft" borderRadius="xl" />
      <View accessible style={styles.texts}>
        <Text type="Label1BoldBlack">{title}</Text>
        {headline && (
          <View style={styles.headline}>
            <View style={styles.name}>
              <Text type="Label1MediumBlack">{headline.name}</Text>
            </View>
            <View style={styles.amount}>
              <Text type="Label1BoldBlack" hasTabularFigures>
                {headline.amount}
              </Text>
            </View>
          </View>
        )}
        {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
        {note && <Text type="Label2LightGrey700">{note}</Text>}
        {isPillBelow && <Status rule={rule} containerStyle={styles.pillBelow} />}
      </View>
      {!isPillBelow && <Status rule={rule} containerStyle={styles.pillBeside} />}
      {onButtonPress && <Button type="secondary" size="SM" label={t(buttonTS)} onPress={onButtonPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: RULE_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.SM,
  },
  texts: { flex: 1, marginLeft: Spacings.SM },
  headline: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacings.S },
  name: { flexShrink: 1 },
  amount: { marginLeft: 'auto' },
  pillBelow: { alignSelf: 'flex-start', marginTop: Spacings.XS },
  pillBeside: { alignSelf: 'flex-end' },
});
