/*
 * Turns a completion status into a small label in the upper right corner of whatever view holds
 * it: a timer with the days left, or a plain word once completed.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import './texts';
import { useDaysLeftText } from '#/domain/rewards/campaigns/useDaysLeftText';

type Props = { completionStatus?: { completed: boolean; dayLeft: number } };

/** Over a campaign's card: how long it still runs. */
export function CompletionStatusPill({ completionStatus }: Props) {
  // Both hooks run before the early return, because React needs the same hooks on every render.
  const t = useTranslation();
  const getDaysLeftText = useDaysLeftText();
  if (!completionStatus) return null;
  // `completed` outweighs `dayLeft`: with true and 3, the pill says completed, without timer or
  // left margin.
  const { completed, dayLeft } = completionStatus;
  return (
    <View style={[styles.pill, completed && styles.completed]}>
      {!completed && <Icon name="timer" size={16} />}
      <Text type="Label1LightBlack" ml={completed ? 'ZERO' : 'S'}>
        {completed ? t('discover.rewards.hub.campaign.completed') : getDaysLeftText(dayLeft)}
      </Text>
    </View>
  );
}

/**
 * `completed` comes second in the style array, so its grey replaces the background set in `pill`.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: Spacings.M,
    right: Spacings.M,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacings.SM,
    paddingVertical: Spacings.XS,
    borderRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Label.frequency,
  },
  completed: { backgroundColor: Colors.Supporting.grey200 },
});
