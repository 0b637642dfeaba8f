/*
 * Draws the steps of a fund order as a vertical timeline, with a disclaimer below. TradingRules
 * turns the step names into texts and marks the last one, and TradingRuleStepRow draws one ring,
 * its text and the line down to the next ring.
 */
import '#/domain/funds/scheduleTexts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export const CIRCLE_SIZE = 6;
const CIRCLE_BORDER_COLOR = Colors.Supporting.grey500;

/**
 * The order here is the order on screen. Each name is also part of two text keys, so a further
 * step needs a title and a description under its name.
 */
const STEPS = ['placement', 'execution', 'settlement'] as const;

/** The three dates of a fund order, explained. */
export function TradingRules() {
  const t = useTranslation();
  return (
    <View>
      {STEPS.map((step, index) => (
        <TradingRuleStepRow
          key={step}
          title={t(`mutualFunds.trade.rule.order.${step}.title`)}
          description={t(`mutualFunds.trade.rule.order.${step}.description`)}
          isLastItem={index === STEPS.length - 1}
        />
      ))}
      <Text type="Label2LightBlack" mt="M">
        {t('mutualFunds.trade.rule.keyDates.disclaimer')}
      </Text>
    </View>
  );
}

type StepProps = { title: string; description: string; isLastItem: boolean };

/**
 * The last row has neither a line nor a gap below it, as nothing follows to connect to.
 */
export function TradingRuleStepRow({ title, description, isLastItem }: StepProps) {
  return (
    <View style={styles.step}>
      <View style={styles.track}>
        <View style={styles.ring} />
        {!isLastItem && <View style={styles.line} />}
      </View>
      <View style={[styles.text, !isLastItem && styles.aboveNext]}>
        <Text type="Label2LightGrey700">
          <Text type="Label2MediumGrey700">{`${title}: `}</Text>
          {description}
        </Text>
      </View>
    </View>
  );
}

/**
 * A ring starts CIRCLE_SIZE below the top of its row, so the line reaches just as far past the
 * bottom of the row above: with 6, it ends 6 into the next row, where that ring begins. Padding
 * and negative margin have to change together.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: Spacings.S },
  track: { alignItems: 'center', paddingTop: CIRCLE_SIZE },
  ring: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderWidth: 1,
    borderColor: CIRCLE_BORDER_COLOR,
    borderRadius: CIRCLE_SIZE / 2,
  },
  line: { flex: 1, width: 1, marginBottom: -CIRCLE_SIZE, backgroundColor: Colors.Supporting.grey400 },
  text: { flex: 1 },
  aboveNext: { marginBottom: Spacings.M },
});
