import { KivStoryPromotionBanner } from './KivStoryPromotionBanner';
import { usePromotionBanner } from './usePromotionBanner';

/** Another promotion at each login. It draws nothing until there is one. */
export function DashboardPromotionBanner() {
  const { banner } = usePromotionBanner();
  if (!banner) return null;

  return (
    <KivStoryPromotionBanner
      key={banner.id}
      id={banner.id}
      title={banner.title}
      titleParam={banner.titleParams}
      titleFontType={banner.titleTextType}
      thumbnailUri={banner.backgroundUri ?? banner.thumbnailUri}
      deepLinkUrl={banner.ctaLink}
      tracking={banner.tracking}
    />
  );
}
