import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

const TOPICS = {
  primaryTags: [FaqMainTags.MGM],
  relatedTags: [FaqMainTags.ACCOUNTS],
  navAnimation: NavigationAnimation.FromBottom,
} as const;

/** The entries of the referral pages' menu: questions, then the other language. */
export const useMgmMoreMenu = () => useStandardMenuItems(TOPICS);
