import { StyleSheet, View } from 'react-native';
import { toDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercent } from '#/components/numbers/percentages';
import { WelcomeBonusStepType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { KRVProgressBar } from '#/designKit/topNavBar/KRVProgressBar';
import { CompletionIcon } from './CompletionIcon';
import type { WelcomeBonusQuery } from './welcomeBonus.generated';
import './texts';

export type BonusStep = NonNullable<WelcomeBonusQuery['welcomeBonus']>['steps'][number];

const BAR_HEIGHT = 8;

function useStepTexts() {
  const t = useTranslation();
  return ({ type, target, bonusRate }: BonusStep) => ({
    title: t(`rewards.welcomeBonus.step.${type}`, { amount: amountWithCurrency(target, 'HKD', 0) }),
    rate: t('rewards.welcomeBonus.step.rate', { rate: floatToPercent(bonusRate) }),
  });
}

/** How much of the step's target is reached. */
export function StepBar({ step }: { step: BonusStep }) {
  const t = useTranslation();
  const { title, rate } = useStepTexts()(step);
  const target = toDecimal(step.target);
  const share = target?.gt(0) ? toDecimal(step.amount)?.div(target).toNumber() : undefined;
  const reached = toDecimal(step.amount);
  return (
    <View style={styles.block}>
      <Text type="Label1BoldBlack">{title}</Text>
      <KRVProgressBar aria-label={title} progress={share ?? Number(step.isCompleted)} height={BAR_HEIGHT} />
      <View style={styles.figures}>
        <Text type="Label2LightGrey700" hasTabularFigures>
          {step.isCompleted
            ? t('rewards.welcomeBonus.step.done')
            : t('rewards.welcomeBonus.step.soFar', { amount: amountWithCurrency(reached, 'HKD') })}
        </Text>
        <Text type="Label2MediumBlack">{rate}</Text>
      </View>
    </View>
  );
}

/** A step to tick off. */
export function StepRow({ step }: { step: BonusStep }) {
  const t = useTranslation();
  const { title, rate } = useStepTexts()(step);
  const { isCompleted, type } = step;
  const isFps = type === WelcomeBonusStepType.RegisterFps;
  return (
    <View style={[styles.row, (!isFps || isCompleted) && styles.spacedRow]}>
      <CompletionIcon completed={isCompleted} />
      <View
        style={styles.words}
        accessible
        role="img"
        aria-label={[title, rate, isCompleted && t('rewards.welcomeBonus.step.done')].filter(Boolean).join(', ')}
      >
        <Text type="Label1MediumBlack">{title}</Text>
        <Text type="Label2LightGrey700">{rate}</Text>
      </View>
      {isFps && !isCompleted && (
        <Button
          type="secondary"
          size="SM"
          label={t('rewards.welcomeBonus.step.register')}
          onPress={() => NavigationService.navigateWithParams(Routes.SettingsFps)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacings.S, paddingVertical: Spacings.S },
  figures: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  spacedRow: { paddingVertical: Spacings.M },
  words: { flex: 1 },
});
