import type { Tour } from '../Tour.ts';

const post = (slug: string) => ({ featuredPostMetadata: { slug }, source: 'Discover' });

export const tour: Tour = [
  { route: 'DiscoverHome', isFlagged: true },
  { route: 'DiscoverHome', name: 'without a credit line', customer: 'ben' },
  { route: 'DiscoverFeatured', name: 'steps, an offer and terms', params: post('watching-the-yen') },
  { route: 'DiscoverFeatured', name: 'a choice of rewards', params: post('pick-your-everyday-reward') },
  { route: 'DiscoverFeatured', name: 'a campaign under way', params: post('three-stops') },
  { route: 'DiscoverFeatured', name: 'ended', params: post('dinner-for-two') },
  { route: 'DiscoverFeatured', name: 'gone', params: post('no-such-post') },
  { route: 'DiscoverFeatured', name: 'balance transfer', params: post('BALANCE-TRANSFER') },
  { route: 'DiscoverFeatured', name: 'a credit line', customer: 'ben', params: post('APPLY_CREDIT') },
  { route: 'DiscoverFeatured', name: 'a credit line applied for', params: post('APPLY_CREDIT') },
  {
    route: 'DiscoverFeatured',
    name: 'marketing calls',
    params: post('TELE-MARKETING-CONSENT-offers'),
    isFlagged: true,
  },
  {
    route: 'DiscoverFeatured',
    name: 'from the web site',
    params: { featuredPostMetadata: { websiteSlug: 'yen-offer' } },
  },
  {
    route: 'DiscoverGroupedFeaturedPost',
    params: ({ url }) => ({
      thumb: {
        id: 'before-you-travel',
        slug: 'before-you-travel',
        headerTitle: 'Before you travel',
        headerSubtitle: 'Money and cover',
        coverImageUrl: `${url}/artwork/beach.blue.poster.png`,
      },
    }),
  },
  { route: 'DiscoverV2FoundingMerchantsScreen' },
  { route: 'DiscoverV2HighlightsScreen' },
  { route: 'DiscoverV2HighlightViewScreen', params: { slug: 'travel' } },
];
