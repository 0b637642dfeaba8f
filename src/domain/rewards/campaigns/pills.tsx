/*
 * Draws the small pills that tell how long a campaign still runs. `DateLeftPill` looks at a
 * progress item's `daysLeft` first and hands over to `DaysLeftPill` unless the last day has come
 * or gone. `DaysLeftPill` turns an end day or a ready count into words and draws nothing when
 * there are none, while `DateIconPill` prints a date text it is given.
 */
import { useNow } from '#/components/dates/useNow';
import './texts';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { getSpacingStyle, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { Spacings } from '#/designKit/theme/Spacings';
import { getDaysCount, hasEnded } from './getDaysCount';
import { type ProgressDataType, ProgressStatus } from './ProgressDataType';
import { useDaysLeftText } from './useDaysLeftText';

/** The picture of a progress row, beside its column of texts. */
export const ICON_SIZE = 56;
export const PROGRESS_PILL_ICON_SIZE = 16;

type DaysLeftPillProps = SpacingProps & {
  endDay?: string;
  show?: boolean;
  daysLeft?: number;
  status?: ProgressStatus;
  backgroundColor?: string;
};

/** Shows nothing once the last day is over. */
export function DaysLeftPill({
  endDay = '',
  show = true,
  daysLeft,
  status,
  backgroundColor,
  ...spacing
}: DaysLeftPillProps) {
  const t = useTranslation();
  const getDaysLeftText = useDaysLeftText();
  // One reading of the clock serves both the count and the check for the end, so the two cannot
  // disagree within a render.
  const now = useNow();
  const isRolling = status === ProgressStatus.Rolling;
  const count = getDaysCount(endDay, daysLeft, now);
  // Both checks are needed, as the count is cut towards zero. At 09:00 on 10 March a campaign that
  // ended on 9 March is 9 hours past, which counts as 0 and would read as the last day without
  // `hasEnded`.
  const daysText = count >= 0 && !hasEnded(endDay, now) ? getDaysLeftText(count) : '';
  // A rolling campaign without an end day reads as ongoing, even when a `daysLeft` is passed. With
  // an end day it counts down like the others.
  const text = isRolling && !endDay ? t('discover.rewards.hub.campaign.daysLeft.onGoing') : daysText;
  // Stands below the hooks, which React needs to run in the same order on every render.
  if (!show || !text) return null;

  const ground = backgroundColor ?? (isRolling ? Colors.Label.positive : Colors.Label.frequency);
  return (
    <View style={[styles.daysLeft, { backgroundColor: ground }, getSpacingStyle(spacing)]}>
      <Icon name={isRolling ? 'recurring' : 'timer'} size={PROGRESS_PILL_ICON_SIZE} />
      <Text type="Label2LightBlack">{text}</Text>
    </View>
  );
}

type DateLeftPillProps = Pick<ProgressDataType, 'daysLeft' | 'showDaysLeft' | 'periodEndDate' | 'status'>;

export function DateLeftPill({ daysLeft, showDaysLeft, periodEndDate, status }: DateLeftPillProps) {
  const t = useTranslation();
  if (!showDaysLeft) return null;
  // An undefined count is left to `DaysLeftPill`, which works it out from `periodEndDate` and may
  // draw nothing. From here on 0 means the last day and a negative count means ended.
  if (daysLeft === undefined || daysLeft > 0) {
    return <DaysLeftPill endDay={periodEndDate} daysLeft={daysLeft} status={status} />;
  }
  return daysLeft === 0 ? (
    <Pill type="FREQUENCY" fontType="BodyLightBlack" text={t('cards.zephyr.reward.spendingProgress.lastDay')} />
  ) : (
    <Pill type="FAILED" text={t('cards.zephyr.reward.spendingProgress.completed')} />
  );
}

/** A day or a period, behind a clock. */
export function DateIconPill({ date, containerStyle }: { date?: string; containerStyle?: StyleProp<ViewStyle> }) {
  if (!date) return null;
  return (
    <Pill
      type="FREQUENCY"
      fontType="Label2LightBlack"
      text={date}
      prefixiIconProps={{ name: 'timer', size: PROGRESS_PILL_ICON_SIZE }}
      containerStyle={[styles.date, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  daysLeft: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.S,
    paddingVertical: Spacings.XXS,
    borderRadius: 24,
  },
  date: { gap: Spacings.XS, paddingVertical: Spacings.XS, borderRadius: 12 },
});
