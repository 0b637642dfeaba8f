/*
 * Sends incoming links to their places: the Discover home, a post from the web site, or a story on
 * the dashboard. A promotions link that names no usable post goes to the rewards hub instead.
 */
import { APP_ENV } from '#/core/config/config';
import type { FeatureLink, LinkNavigation } from '#/core/links/FeatureLink';
import { UniversalLinkTypes } from '#/core/links/linkTypes';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import { setAutoplay, setDefaultStory } from '#/domain/content/stories/kivStorySlice';

const PROMOTIONS_BY_ENVIRONMENT = {
  dev: UniversalLinkTypes.promotionsDev,
  stg: UniversalLinkTypes.promotionsStg,
  prod: UniversalLinkTypes.promotions,
};

export const navigateToDiscover = ({ open }: LinkNavigation) => open(Routes.DiscoverHome);

/** Only this environment's web site has posts that this build can find. */
function getWebsiteSlug(path: string): string | undefined {
  // Empty segments drop out below, so a leading or trailing slash makes no difference.
  const segments = path.replace(UniversalLinkTypes.promotionsZh, UniversalLinkTypes.promotions).split('/');
  const [section, slug, ...more] = segments.filter(Boolean);
  // Exactly one segment may follow the section: a further one, or one that starts with a question
  // mark, rules the path out. With no second segment the slug itself is undefined, which ends the
  // same way.
  const isPost = section === PROMOTIONS_BY_ENVIRONMENT[APP_ENV] && more.length === 0 && !slug?.startsWith('?');
  return isPost ? slug : undefined;
}

export function handlePromotions(link: FeatureLink): void {
  const websiteSlug = getWebsiteSlug(link.path);
  if (!websiteSlug) {
    link.open(Routes.RewardsHubHome, { source: 'Universal Link - No website slug' });
    return;
  }
  // The home is opened before the post, so that the post is the last one opened.
  navigateToDiscover(link);
  link.open(Routes.DiscoverFeatured, {
    navAnimation: NavigationAnimation.FromBottom,
    featuredPostMetadata: { websiteSlug },
    source: 'Deeplink - Website',
  });
}

/** The link's path is the story's slug. Stories play on the dashboard. */
export const handleStoryDeeplink =
  ({ path, navigateToDashboard }: FeatureLink): AppThunk =>
  (dispatch) => {
    // Both settings reach the store before the dashboard is opened. An empty path sets the default
    // story to null.
    dispatch(setAutoplay(true));
    dispatch(setDefaultStory(path || null));
    navigateToDashboard();
  };
