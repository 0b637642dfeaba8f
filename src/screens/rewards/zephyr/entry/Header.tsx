/*
 * Chooses the top of the miles page: a placeholder while loading, the miles of the past twelve
 * months for a member, or an invitation for anyone else. Pressing the member's summary opens the
 * earning page.
 */
import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PartnerHeaderLoading, PartnerMembershipSummary, PartnerNonMemberHeader } from '../../partners/PartnerHeader';

/**
 * The unknown flag travels beside the amount, since a number alone could not tell unknown from
 * zero.
 */
type Props = {
  isLoading: boolean;
  accountExists: boolean;
  past12MonthsAmount: number;
  isAmountUnknown: boolean;
};

export function Header({ isLoading, accountExists, past12MonthsAmount, isAmountUnknown }: Props) {
  const t = useTranslation();
  // Comes first, so accountExists is not trusted before loading is done.
  if (isLoading) return <PartnerHeaderLoading />;
  if (accountExists) {
    return (
      <PartnerMembershipSummary
        title={t('cards.zephyr.reward.member.title')}
        icon="Zephyr"
        iconSize={21}
        amount={past12MonthsAmount}
        isAmountUnknown={isAmountUnknown}
        caption={t('cards.zephyr.reward.earnedLastYear')}
        onPress={() => NavigationService.navigateWithParams(Routes.ZephyrEarning)}
      />
    );
  }
  return (
    <PartnerNonMemberHeader
      title={t('cards.zephyr.reward.nonMember.title')}
      subtitle={t('cards.zephyr.reward.nonMember.subtitle')}
    />
  );
}
