import { useTranslation } from '#/core/texts/useTranslation';
import { useDisplayAmount } from '#/domain/accounts/data/useDisplayAmount';
import { CardStanding } from '../CardStanding';
import { CardTagline } from '../CardTagline';
import './texts';

export type RewardFeatureCardTaglineProps = { totalReward?: number };

export function RewardFeatureCardTagline({
  totalReward,
  isKivPlus,
}: RewardFeatureCardTaglineProps & { isKivPlus: boolean }) {
  const t = useTranslation();
  const amount = useDisplayAmount(totalReward);
  return (
    <CardTagline icon="rewards" label={t('dashboard.rewardCard.name')} isKivPlus={isKivPlus}>
      {totalReward !== undefined && (
        <CardStanding sentence={t('dashboard.rewardCard.total')} amount={amount} isKivPlus={isKivPlus} />
      )}
    </CardTagline>
  );
}
