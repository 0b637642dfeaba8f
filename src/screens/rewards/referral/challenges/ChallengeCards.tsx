/*
 * Lays out a referral's challenges as a sideways row of cards, each with the days, the friend's
 * task and the customer's reward. The task comes from the challenge's criteria and the reward from
 * referrerReward, so the amount in the sentence and the one on the coin are different things. The
 * caller says whether rewards are in miles; a card without miles falls back to cash.
 */
import '#/components/amount/texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency, formatCurrency } from '#/components/numbers/money';
import { CoinBadge } from '#/components/rewardBadges/CoinBadge';
import { CoinBadgeWithIcon } from '#/components/rewardBadges/CoinBadgeWithIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import '../page/texts';
import './texts';
import type { MgmChallenge } from './slugs';

type Props = { challenges: readonly MgmChallenge[]; isInMiles: boolean };

/** What a friend can do, side by side, and what each of it earns the customer. */
export function ChallengeCards({ challenges, isInMiles }: Props) {
  return (
    <SidewaysScrollView tabIndex={0} style={styles.list} contentContainerStyle={styles.cards}>
      {challenges.map((challenge) => (
        <ChallengeCard key={challenge.id} challenge={challenge} isInMiles={isInMiles} />
      ))}
    </SidewaysScrollView>
  );
}

function ChallengeCard({ challenge, isInMiles }: { challenge: MgmChallenge; isInMiles: boolean }) {
  const t = useTranslation();
  const { criteria, referrerReward } = challenge;
  // NEW_FUND is worded as saving by a certain day. Everything else, a challenge without a bonus
  // type included, is worded as spending within a number of days.
  const isDeposit = criteria.additionalBonusType === 'NEW_FUND';
  // Undefined for cash rewards. The badge below tests for a truthy value, so with isInMiles set a
  // mileage of 500 gives the Zephyr coin, while 0 or a missing mileage gives the HKD coin with
  // rewardAmount, or with 0 if that is missing too.
  const miles = isInMiles ? referrerReward.rewardMileage : undefined;
  // What the friend has to save or spend, not what the customer gets for it. It is wrapped in an
  // object because t takes its placeholders by name.
  const amount = { amount: amountWithCurrency(criteria.amount, 'HKD', 0) };

  return (
    <View style={styles.card}>
      <View style={styles.status}>
        <Text type="Label3MediumWhite" numberOfLines={1}>
          {t(isDeposit ? 'discover.mgm.challenge.onDay' : 'discover.mgm.friend.days', { days: criteria.days })}
        </Text>
      </View>
      <View style={styles.subtitle}>
        <Text type="Label2MediumBlack" textAlign="center">
          {t(isDeposit ? 'discover.mgm.friend.saves' : 'discover.mgm.friend.spends', amount)}
        </Text>
      </View>
      <View style={styles.coins}>
        <View style={styles.stroke} />
        {miles ? (
          <CoinBadgeWithIcon
            iconName="Zephyr"
            aria-label={t('common.amount.unit.miles')}
            captionSpec={{ bottom: { text: formatCurrency(miles, null, undefined, 0) } }}
          />
        ) : (
          <CoinBadge amount={referrerReward.rewardAmount ?? 0} currency="HKD" />
        )}
        <View style={styles.stroke} />
      </View>
    </View>
  );
}

/**
 * The list's negative side margin and the equal padding of its content cancel out, so the first
 * card lines up with the page while scrolled cards run to the edge; change both together. The
 * status label sticks out 8 points above its card, and the row's top padding gives it room inside
 * the scroll view. The subtitle's minimum height keeps the coins of neighbouring cards level when
 * one sentence is shorter than the other.
 */
const styles = StyleSheet.create({
  // From edge to edge, past the page's own margins.
  list: { marginHorizontal: -Spacings.L },
  cards: { gap: Spacings.M, paddingTop: Spacings.S, paddingBottom: Spacings.L, paddingHorizontal: Spacings.L },
  card: {
    // On every phone the next card shows its edge.
    width: 152,
    alignItems: 'center',
    paddingTop: Spacings.M,
    paddingBottom: Spacings.S,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  status: {
    position: 'absolute',
    top: -8,
    zIndex: 1,
    maxWidth: '90%',
    paddingVertical: 1,
    paddingHorizontal: Spacings.S,
    borderRadius: Spacings.S,
    backgroundColor: Colors.Primary.brand,
  },
  subtitle: { minHeight: 40, justifyContent: 'center', paddingHorizontal: Spacings.M },
  coins: { flexDirection: 'row', alignItems: 'center', gap: 1, paddingVertical: Spacings.S },
  stroke: { width: 13, height: 6, borderRadius: 5, backgroundColor: Colors.Supporting.grey200 },
});
