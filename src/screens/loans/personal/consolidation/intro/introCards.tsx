/*
 * Builds two cards for the intro page, one listing the steps of an application and one its
 * benefits. Both draw their rows from translated texts, but the steps have a fixed list here,
 * while the number of benefits depends on the text itself.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { splitLines } from '#/components/strings/splitLines';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BalconIntroApplicationStep } from './BalconIntroApplicationStep';
import { BalconIntroCard } from './BalconIntroCard';

/**
 * The number picks the text, serves as React key and marks the end: the row whose number equals
 * the length, 4, draws no line. The numbers must therefore run from 1 without gaps.
 */
const STEPS = [
  [1, 'statement'],
  [2, 'topUp'],
  [3, 'search'],
  [4, 'cashLoan'],
] as const;

export function BalconIntroApplicationStepsOverview() {
  const t = useTranslation();
  return (
    <BalconIntroCard>
      <Text type="H3LightBlack" role="heading" textAlign="center" mb="L">
        {t('personalLoan.balcon.application.intro.steps.heading')}
      </Text>
      <View style={styles.list}>
        {STEPS.map(([number, iconName]) => (
          <BalconIntroApplicationStep
            key={number}
            iconName={iconName}
            description={t(`personalLoan.balcon.application.intro.steps.${number}.description`)}
            isLastStep={number === STEPS.length}
          />
        ))}
      </View>
    </BalconIntroCard>
  );
}

/**
 * One text holds all benefits, one per line, so a translation can add or drop some without a code
 * change. Each line is also its row's key, so no line may occur twice.
 */
export function BalconIntroBenefitsCard() {
  const t = useTranslation();
  return (
    <BalconIntroCard>
      <View style={styles.list}>
        {splitLines(t('personalLoan.balcon.application.intro.card.content')).map((benefit) => (
          <View key={benefit} style={styles.benefit}>
            <GradientIcon iconName="setAGoal" width={18} height={18} gradient={Gradients.Main.S5PurpleBlue} />
            <View style={styles.text}>
              <Text type="Label1LightBlack">{benefit}</Text>
            </View>
          </View>
        ))}
      </View>
    </BalconIntroCard>
  );
}

/**
 * `BalconIntroApplicationStep` counts on the gap of `list` being `Spacings.M` when it sizes its
 * connecting line; change both together, or the line misses the next ring.
 */
const styles = StyleSheet.create({
  list: { gap: Spacings.M },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  text: { flex: 1 },
});
