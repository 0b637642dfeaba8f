/*
 * Builds the "more" menu of a domestic payment screen and returns it as a modal together with the
 * manager that opens it. The standard items come first and the caller's own entry last. The menu's
 * visibility also decides who handles the back button.
 */
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { type BackHandlerOptions, useBackHandler } from '#/core/navigation/useBackHandler';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

/** The FAQs, the language, and one entry of the screen's own. It also takes the back button for the screen. */
export function useMoreMenuDomesticPaymentsFlows(onPress: () => void, labelKey: TextKey, back?: BackHandlerOptions) {
  const t = useTranslation();
  const menu = useIsVisible();
  const standardItems = useStandardMenuItems({
    primaryTags: [FaqMainTags.PAYMENTS],
    relatedTags: [FaqMainTags.ACCOUNTS],
  });
  // While the menu is open, back only closes it; the overrides come after the spread so that they
  // win. Once closed, the screen's own options apply again.
  useBackHandler(menu.isVisible ? { ...back, backHandler: menu.hide, preventDefault: true } : back);

  return {
    moreMenuDomesticPaymentsFlowsModalManager: menu,
    moreMenuDomesticPaymentsFlowModal: (
      <MoreMenuModal
        isVisible={menu.isVisible}
        onClose={menu.hide}
        menuItems={[...standardItems, { name: t(labelKey), onPress }]}
      />
    ),
  };
}
