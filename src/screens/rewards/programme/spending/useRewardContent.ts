/*
 * Turns the programme data into the strings that RewardContent lays out. The rate is looked up by
 * programme type, and the month's cashback comes from a hook of its own, so the two can become
 * known at different times.
 */
import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { amountWithCurrency } from '#/components/numbers/money';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { CvpProgramDataQuery } from '#/domain/rewards/programme/programme.generated';
import { facadeRewardRate } from '#/domain/rewards/programme/rewardRates';
import { useEarnedThisMonth } from '#/domain/rewards/programme/useEarnedThisMonth';

/** The figures and texts of what the programme earns. */
export function useRewardContent({ programs }: CvpProgramDataQuery['cvpProgramData'], programme: CvpProgramType) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const month = dates.getLocalisedFormat('fullMonth', useHongKongToday());
  const { amount: cashback } = useEarnedThisMonth('Cashback');
  const rate = facadeRewardRate(programs.find(({ type }) => type === programme)?.rewardRate, programme);
  const isCashback = programme === CvpProgramType.Cashback;

  // A rate of 2 reads "2%" for cashback, while a rate of 4 for miles stays "4" and is completed by
  // the caption "dollars for a mile". The description is left out while the amount is undefined;
  // an amount of 0 is known and is shown.
  return {
    headline: isCashback ? `${rate}%` : String(rate),
    caption: t(`cards.cvp3.spendingReward.earns.${isCashback ? 'cashback' : 'zephyr'}`),
    earnedCashback: cashback,
    cashbackDescription:
      cashback === undefined
        ? undefined
        : t('cards.cvp3.spendingReward.detail.cashback.description', {
            month,
            amount: amountWithCurrency(cashback, 'HKD'),
          }),
  };
}
