/*
 * Shows one friend's progress through the challenges in a drawer. Each challenge becomes a step
 * that combines what it promises with the reward the friend has already brought, matched by
 * challenge id. The steps then go to the progress list in the order of the campaign.
 */
import { StyleSheet, View } from 'react-native';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { useNow } from '#/components/dates/useNow';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { RewardProgressList } from '#/components/rewardBadges/RewardProgressList';
import { RewardSelectionRewardType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import type { MgmChallenge } from '../challenges/slugs';
import { useRewardSelection } from '../useRewardSelection';
import type { Friend } from './earnings';
import './texts';

type Props = {
  friend: Friend | undefined;
  challenges: readonly MgmChallenge[];
  isVisible: boolean;
  onDismiss: () => void;
};

/** What one friend has earned the customer, and still can. */
export function FriendProgressDrawer({ friend, challenges, ...drawer }: Props) {
  const t = useTranslation();
  const { referrerLatestRewardSelection: choice } = useRewardSelection();

  // The last day counts as a whole, at whatever hour the friend has joined.
  const endOf = (days: number) =>
    toHongKongTime(friend?.joinedAt ?? 0)
      .add(days, 'day')
      .endOf('day')
      .valueOf();
  // A friend who joined on 1 March at 23:00 in Hong Kong has until the end of 31 March for a
  // challenge of 30 days. Before a friend is picked the dates count from the epoch, which does no
  // harm, as the steps are dimmed then anyway.
  const now = useNow(...challenges.map(({ criteria }) => endOf(criteria.days)));

  // An earned step is never dimmed, even after its deadline. One not earned is dimmed once the
  // friend is no longer open or the last day has passed.
  function toStep({ id, criteria, referrerReward }: MgmChallenge) {
    const earned = friend?.rewards.find(({ challengeId }) => challengeId === id);
    const miles = choice === RewardSelectionRewardType.Zephyr ? referrerReward.rewardMileage : undefined;
    // A reward already earned keeps its own currency, even if the customer has since chosen
    // another. The current choice matters only for what is still to come.
    const isInMiles = earned ? earned.currency === 'ZEPHYR' : Boolean(miles);
    // Miles of 0 fall through to the cash amount, in step with isInMiles being false. An earned
    // amount of 0 is kept, because ?? replaces only null and undefined.
    const amount = earned?.amount ?? (miles || referrerReward.rewardAmount);
    // Only NEW_FUND gets the saving texts; a challenge without a bonus type reads as spending.
    const isDeposit = criteria.additionalBonusType === 'NEW_FUND';
    const time = t(isDeposit ? 'discover.mgm.friend.onDay' : 'discover.mgm.friend.days', { days: criteria.days });
    return {
      id,
      title: t(isDeposit ? 'discover.mgm.friend.saves' : 'discover.mgm.friend.spends', {
        amount: amountWithCurrency(criteria.amount, 'HKD', 0),
      }),
      // The badge of miles has no room for their number.
      description: isInMiles ? `${time}\n${t('discover.mgm.friend.miles', { miles: formatDecimal(amount, 0) })}` : time,
      denomination: isInMiles ? ('miles' as const) : ('hkd' as const),
      amount,
      earned: earned !== undefined,
      dimmed: !earned && (!friend?.isOpen || endOf(criteria.days) < now),
    };
  }
  return (
    <ScrollViewDrawer title={friend?.name ?? ''} {...drawer}>
      <View style={styles.steps}>
        <RewardProgressList steps={challenges.map(toStep)} />
      </View>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ steps: { paddingHorizontal: Spacings.L } });
