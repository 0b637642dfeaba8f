import '../texts';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { changeLocale } from '#/domain/customer/setLocale';
import { showPersonalLoanFAQ } from '../../common/personalLoanNavigation';

type Props = { isVisible: boolean; onDismiss: () => void; onSelectCancelLoanApplication: () => void };

/** Its entries act once the sheet has gone, since iOS shows one modal at a time. */
export function PersonalLoanApplicationDetailsMoreMenu({ isVisible, onDismiss, onSelectCancelLoanApplication }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const menuItems = [
    {
      name: t('personalLoan.balcon.applicationDetails.moreMenu.cancelApplication'),
      onPress: onSelectCancelLoanApplication,
    },
    { name: t('personalLoan.balcon.applicationDetails.moreMenu.FAQ'), onPress: showPersonalLoanFAQ },
    {
      name: t('personalLoan.balcon.applicationDetails.moreMenu.changeLanguage'),
      onPress: () => dispatch(changeLocale()),
    },
  ];
  return <MoreMenuModal isVisible={isVisible} onClose={onDismiss} menuItems={menuItems} />;
}
