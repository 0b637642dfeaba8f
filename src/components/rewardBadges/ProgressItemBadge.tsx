/*
 * Chooses the badge for one step of a campaign. A step whose amount is zero becomes a dot, unless
 * it is a scratch card, which needs no amount. Money gets a coin with its figure, and the other
 * rewards a coin with an icon.
 */
import { CoinBadge } from './CoinBadge';
import { CoinBadgeWithIcon } from './CoinBadgeWithIcon';
import { DotBadge, type DotBadgeProps } from './DotBadge';
import type { RewardDenomination } from './RewardDenomination';
import type { CaptionSpec } from './Skeleton';

type ProgressItemBadgeProps = DotBadgeProps & {
  denomination: RewardDenomination;
  amount?: number | string | null;
  /** Says that the step is earned. */
  caption: string;
};

const ICONS = { miles: 'Zephyr', scratchCard: 'scratchCard', coupon: 'rewards' } as const;

function getCaptions({ isNext, nextText, caption, dimmed }: ProgressItemBadgeProps, isEarned: boolean): CaptionSpec {
  if (isEarned) return { bottom: { text: caption } };
  return isNext && !dimmed ? { topLeft: { text: nextText } } : {};
}

/** What a step of a campaign pays, and whether the customer has it. */
export function ProgressItemBadge(props: ProgressItemBadgeProps) {
  const { denomination, amount, dimmed } = props;
  // Null, undefined, 0 and "0" all count as no amount.
  const hasAmount = Number(amount ?? 0) !== 0;
  if (!hasAmount && denomination !== 'scratchCard') return <DotBadge {...props} />;

  // Dimming overrides earned for coins, which then show neither the filled face nor the caption.
  // The dot above gets the props unchanged and keeps its tick.
  const isEarned = props.earned && !dimmed;
  const badge = { earned: isEarned, dimmed, captionSpec: getCaptions(props, isEarned) };
  return denomination === 'hkd' ? (
    <CoinBadge {...badge} amount={amount ?? 0} currency="HKD" />
  ) : (
    <CoinBadgeWithIcon {...badge} iconName={ICONS[denomination]} />
  );
}
