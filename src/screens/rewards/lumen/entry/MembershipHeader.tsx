/*
 * Chooses the hub's header: a skeleton, the member's total for the past year, or a greeting for
 * those without an account.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PartnerHeaderLoading, PartnerMembershipSummary, PartnerNonMemberHeader } from '../../partners/PartnerHeader';

type Props = {
  isLoading: boolean;
  accountExists: boolean;
  past12MonthsAmount: number;
  /**
   * Travels beside the amount, so that a total which could not be found out need not pass for a
   * real figure such as 0.
   */
  isAmountUnknown: boolean;
};

export function MembershipHeader({ isLoading, accountExists, past12MonthsAmount, isAmountUnknown }: Props) {
  const t = useTranslation();
  if (isLoading) return <PartnerHeaderLoading />;
  if (accountExists) {
    return (
      <PartnerMembershipSummary
        title={t('discover.lumen.reward.member.title')}
        icon="Lumen"
        iconSize={26}
        amount={past12MonthsAmount}
        isAmountUnknown={isAmountUnknown}
        caption={t('discover.lumen.reward.earnedLastYear')}
      />
    );
  }
  return (
    <PartnerNonMemberHeader
      title={t('discover.lumen.reward.nonMember.title')}
      subtitle={t('discover.lumen.reward.nonMember.subtitle')}
    />
  );
}
