/*
 * Builds the two entries of the personal loan menu: the FAQ, and the change of language. The FAQ
 * entry calls its navigation function directly, while the language change is an action that must
 * go through the store's dispatch.
 */
import './texts';
import type { MenuItem } from '#/components/moreMenu/MoreMenu';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { changeLocale } from '#/domain/customer/setLocale';
import { showPersonalLoanFAQ } from './personalLoanNavigation';

/** For a `MoreMenuModal`, which closes itself. */
export function usePersonalLoanMenuItems(): MenuItem[] {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  return [
    { name: t('personalLoan.moreMenu.FAQ'), onPress: showPersonalLoanFAQ },
    { name: t('personalLoan.moreMenu.changeLanguage'), onPress: () => dispatch(changeLocale()) },
  ];
}
