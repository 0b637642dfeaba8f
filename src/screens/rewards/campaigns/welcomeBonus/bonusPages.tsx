import '#/domain/content/texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DateLocaliser } from '#/components/calendar/createDateLocaliser';
import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { DateValue } from '#/components/dates/hongKongTime';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercent } from '#/components/numbers/percentages';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { DateIconPill } from '#/domain/rewards/campaigns/pills';
import { type BonusStep, StepBar, StepRow } from './BonusSteps';
import { KivBonusTemplate } from './KivBonusTemplate';
import { RewardProgressCardWrapper } from './RewardProgressCardWrapper';
import type { WelcomeBonusQuery } from './welcomeBonus.generated';
import './texts';

type WelcomeBonus = NonNullable<WelcomeBonusQuery['welcomeBonus']>;
type Page = { bonus: WelcomeBonus };

export const getFormattedDate = (date: DateValue | null | undefined, dates: DateLocaliser = Dayjsi18n) =>
  date ? dates.getLocalisedFormat('dayMonthYear', date) : '';

/** What is earned so far, and what can still be earned. */
function useCoins(steps: readonly BonusStep[]) {
  const t = useTranslation();
  return [true, false].flatMap((isEarned) => {
    const rates = steps.filter(({ isCompleted }) => isCompleted === isEarned).map(({ bonusRate }) => bonusRate);
    if (rates.length === 0) return [];
    const label = t(isEarned ? 'rewards.welcomeBonus.coin.earned' : 'rewards.welcomeBonus.coin.open');
    return { rate: `+${floatToPercent(highPrecisionSumValues(rates))}`, label, isEarned };
  });
}

const openTerms = () =>
  NavigationService.navigateWithParams(Routes.DiscoverV2TermsAndConditionsScreen, {
    sections: [],
    tncType: 'welcome-bonus',
  });

function BonusPage({ bonus, children }: Page & { children: ReactNode }) {
  const t = useTranslation();
  const coins = useCoins(bonus.steps);
  const dates = useDayjsi18n();
  return (
    <KivBonusTemplate
      title={t('rewards.welcomeBonus.title')}
      subtitle={t('rewards.welcomeBonus.subtitle', { cap: amountWithCurrency(bonus.balanceCap, 'HKD', 0) })}
    >
      <View style={styles.dates}>
        <DateIconPill date={`${getFormattedDate(bonus.startsAt, dates)} – ${getFormattedDate(bonus.endsAt, dates)}`} />
      </View>
      <View style={styles.progress}>
        <RewardProgressCardWrapper coins={coins}>
          <View style={styles.steps}>{children}</View>
        </RewardProgressCardWrapper>
      </View>
      <View style={styles.rates}>
        <Button
          type="tertiary"
          label={t('rewards.welcomeBonus.rates')}
          onPress={() => NavigationService.navigateWithParams(Routes.InterestEarning)}
        />
      </View>
      <View style={styles.block}>
        <Button type="tertiary" label={t('discover.terms.title')} onPress={openTerms} />
      </View>
      <Module headerTitle={t('rewards.welcomeBonus.more')} moduleBodyStyle={styles.more}>
        <ListItem
          leftIcon="rewards"
          rightIcon="chevronForward"
          title={t('rewards.welcomeBonus.more.hub')}
          description={t('rewards.welcomeBonus.more.hub.description')}
          onPress={() => NavigationService.navigateWithParams(Routes.RewardsHubHome, { source: 'Welcome bonus' })}
        />
      </Module>
    </KivBonusTemplate>
  );
}

/** The first form: savings alone. */
export const DiscoverKivBonusNtb = ({ bonus }: Page) => (
  <BonusPage bonus={bonus}>
    {bonus.steps.map((step) => (
      <StepBar key={step.type} step={step} />
    ))}
  </BonusPage>
);

/** The second form has spending beside the savings. */
export const DiscoverKivBonusNtbV2 = DiscoverKivBonusNtb;

/** The third form: a list of steps to tick off. */
export const DiscoverKivBonusNtbV3 = ({ bonus }: Page) => (
  <BonusPage bonus={bonus}>
    {bonus.steps.map((step) => (
      <StepRow key={step.type} step={step} />
    ))}
  </BonusPage>
);

const styles = StyleSheet.create({
  dates: { flexDirection: 'row', alignItems: 'center', marginBottom: Spacings.L },
  progress: { marginBottom: Spacings.XXL },
  steps: { paddingHorizontal: Spacings.L },
  rates: { alignItems: 'center' },
  block: { marginBottom: Spacings.L },
  more: { paddingHorizontal: 0, paddingVertical: Spacings.XS, overflow: 'hidden' },
});
