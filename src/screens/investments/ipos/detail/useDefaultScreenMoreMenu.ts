import '#/components/moreMenu/texts';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { changeLocale } from '#/domain/customer/setLocale';

export function useDefaultScreenMoreMenu() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();

  const menuItems = [{ name: t('common.moreMenu.cta.changeLanguage'), onPress: () => dispatch(changeLocale()) }];
  return {
    moreMenuModalProps: { isVisible: moreMenuIsVisible, menuItems, onClose: closeMoreMenu },
    showMoreMenu: openMoreMenu,
  };
}
