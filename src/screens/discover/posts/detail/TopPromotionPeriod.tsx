/*
 * Shows either a promotion's dates or how long it still runs, as the customer's flag decides.
 * Without the flag the period text is drawn above a divider, and the end date plays no part. With
 * it the period text is ignored, and the end date is measured against the current time to choose
 * between the days left and the completed pill.
 */
import { useNow } from '#/components/dates/useNow';
import '../texts';
import { View } from 'react-native';
import { getCommonDiscoverStyles } from '#/components/campaignPage/discoverStyles';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Pill } from '#/designKit/pill/Pill';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { getDaysCount, hasEnded } from '#/domain/rewards/campaigns/getDaysCount';
import { DaysLeftPill } from '#/domain/rewards/campaigns/pills';
import { PromotionPeriod } from './PromotionPeriod';

/**
 * Merges the flag's name into the interface of the flags module, so the name is declared beside
 * the code that reads it.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    bottom_promote_period: true;
  }
}

type Props = { period: string; endDate?: string | null };

/** How long a promotion still runs. With the flag, its dates stand at the foot of the post. */
export function TopPromotionPeriod({ period, endDate }: Props) {
  const t = useTranslation();
  const now = useNow();
  const styles = getCommonDiscoverStyles(useDimensions().selectOnScreenHeightSize);
  const isPeriodAtBottom = useIsCustomerFeatureFlagEnabled('bottom_promote_period');

  if (!isPeriodAtBottom) {
    return (
      <View>
        <PromotionPeriod dateString={period} />
        <View style={styles.divider}>
          <Divider />
        </View>
      </View>
    );
  }
  // The count and hasEnded get the same now, so they judge one and the same moment. A missing end
  // date fails the condition below and reads as completed.
  const days = getDaysCount(endDate, undefined, now);
  // On the day after the last one the count is still 0.
  return endDate && days >= 0 && !hasEnded(endDate, now) ? (
    <DaysLeftPill daysLeft={days} endDay={endDate} />
  ) : (
    <Pill
      type="FAILED"
      text={t('discover.featured.promotionPeriod.completed')}
      containerStyle={styles.completedPillContainer}
    />
  );
}
