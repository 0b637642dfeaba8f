/*
 * Builds the menu entries that signup shows at any time; useFlowMenu puts its own entries for
 * leaving after them.
 */
import '#/components/moreMenu/texts';
import './texts';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import type { MenuItem } from '#/components/moreMenu/MoreMenu';
import { useTranslation } from '#/core/texts/useTranslation';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

export function useMoreMenu(): { menuItems: MenuItem[] } {
  const t = useTranslation();
  const [faq, language] = useStandardMenuItems({ primaryTags: [FaqMainTags.CARDS], relatedTags: [FaqMainTags.ABOUT] });
  // Only the name is replaced, so the entry keeps the rest of what the standard FAQ item brings.
  return { menuItems: [{ ...faq, name: t('onboarding.signupFlowScreen.getHelp') }, language] };
}
