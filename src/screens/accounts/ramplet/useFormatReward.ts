/*
 * Gives a function that puts a reward amount into words.
 */
import './texts';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { CasaNewFundCampaignRewardType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { CasaNewFundEnrolmentFragment } from '#/domain/deposits/newFunds/enrolments.generated';

export function useFormatReward() {
  const t = useTranslation();
  // Cash is shown as money in its denomination. A reward of another type goes into the miles text
  // as a plain formatted number, and its denomination is not used.
  return (
    amount: number,
    { rewardType, denomination }: Pick<CasaNewFundEnrolmentFragment, 'rewardType' | 'denomination'>,
  ) =>
    rewardType === CasaNewFundCampaignRewardType.Cash
      ? amountWithCurrency(amount, denomination)
      : t('accounts.newFunds.miles', { miles: formatDecimal(amount) });
}
