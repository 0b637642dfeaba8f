import '#/components/moreMenu/texts';
import type { MenuItem } from '#/components/moreMenu/MoreMenu';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { changeLocale } from '#/domain/customer/setLocale';

/** The two entries with which most menus end. Without topics, the first opens the home of the FAQs. */
export function useStandardMenuItems(topics?: ParamsOf<'FaqFiltered'>): [faq: MenuItem, language: MenuItem] {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  const openFaqs = () =>
    topics
      ? NavigationService.navigateWithParams(Routes.FaqFiltered, topics)
      : NavigationService.navigateWithParams(Routes.FaqHome);

  return [
    { name: t('common.moreMenu.cta.FAQ'), onPress: openFaqs },
    { name: t('common.moreMenu.cta.changeLanguage'), onPress: () => dispatch(changeLocale()) },
  ];
}
