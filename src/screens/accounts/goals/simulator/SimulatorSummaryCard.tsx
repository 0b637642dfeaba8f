/*
 * Sums up a plan: the balance at its end, the part paid in and the interest. It gets the Hong Kong
 * dollar interest tiers first, then runs `simulate` over them during render, so a changed plan
 * needs no further state to keep in step. A button beside the interest opens a drawer that lists
 * the same tiers the figures were worked out with.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import type { Day } from '#/components/dates/hongKongTime';
import { formatSavingSimulatorGoalDate } from '#/components/dates/screenFormatters';
import { inHkd } from '#/components/numbers/inHkd';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { InterestTiersList } from '../../interest/InterestTiersList';
import { useInterestTiers } from '../../interest/useInterestTiers';
import { BORDER_RADIUS } from './SimulatorHintCard';
import type { SavingSimulatorParams } from './simulate';
import { simulate } from './simulate';

/**
 * `start` is the day of the first payment, not the day on which the card is looked at.
 */
export type SimulatorSummaryCardProps = { plan: SavingSimulatorParams; start: Day };

export function SimulatorSummaryCard({ plan, start }: SimulatorSummaryCardProps) {
  // The hooks stay above the early returns below, because React needs the same hooks in the same
  // order at each render.
  const t = useTranslation();
  const dates = useDayjsi18n();
  const drawer = useIsVisible();
  const { tiers, isLoading, hasError, refetch } = useInterestTiers(CurrencyCode.HKD);

  // Checked before loading, so an error shows even if both flags are set.
  if (hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
  // With an empty list of tiers `simulate` would show zero interest, so nothing is computed while
  // they load.
  if (isLoading) return <LoadingWheel />;
  // Paying 1,000 a month for 12 months from 2 January 2027 gives 12,000 saved and 1 January 2028
  // as the end; `total` is the 12,000 plus interest.
  const { total, saved, interest, endDate } = simulate(plan, start, tiers);

  // `aria-live` has a screen reader announce the new total when the inputs above change it.
  return (
    <View style={styles.card}>
      <View style={styles.cell}>
        <Text type="Label2LightGrey700">
          {t('accounts.savingSimulator.total', { date: formatSavingSimulatorGoalDate(endDate, dates) })}
        </Text>
        <Text type="H3BoldBlack" hasTabularFigures aria-live="polite">
          {inHkd(total)}
        </Text>
      </View>
      <View style={styles.bottom}>
        <View style={[styles.cell, styles.half]}>
          <Text type="Label2LightGrey700">{t('accounts.savingSimulator.saved')}</Text>
          <Text type="Label1BoldBlack" textAlign="center" hasTabularFigures>
            {inHkd(saved).replace(/\s/, ' ')}
          </Text>
        </View>
        <View style={[styles.cell, styles.half, styles.right]}>
          <View style={styles.label}>
            <Text type="Label2LightGrey700">{t('accounts.savingSimulator.interest')}</Text>
            <InfoButton onPress={drawer.show} />
          </View>
          <Text type="Label1BoldBlack" textAlign="center" hasTabularFigures>
            {inHkd(interest).replace(/\s/, ' ')}
          </Text>
        </View>
      </View>
      <ScrollViewDrawer
        isVisible={drawer.isVisible}
        title={t('accounts.savingSimulator.interest')}
        onDismiss={drawer.hide}
      >
        <View style={styles.explanation}>
          <Text type="Label1LightGrey700">{t('accounts.savingSimulator.interest.description')}</Text>
          <InterestTiersList tiers={tiers} currency={CurrencyCode.HKD} />
        </View>
      </ScrollViewDrawer>
    </View>
  );
}

const { white } = Colors.Primary;
/**
 * The two lower cells share the width equally, and white lines part them from each other and from
 * the total.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: Spacings.XXL,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius[BORDER_RADIUS],
    backgroundColor: Colors.Supporting.selection,
  },
  cell: { minHeight: 76, alignItems: 'center', justifyContent: 'center', padding: Spacings.S },
  bottom: { flexDirection: 'row', borderTopWidth: 1, borderColor: white },
  half: { flex: 1 },
  right: { borderLeftWidth: 1, borderColor: white },
  label: { flexDirection: 'row', alignItems: 'center' },
  explanation: { gap: Spacings.M, paddingHorizontal: Spacings.ML },
});
