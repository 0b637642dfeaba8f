/*
 * Answers the queries for banners and customer segments. Three of the four resolvers start from
 * offered(), which drops banners outside their dates or not meant for this customer, and then
 * apply their own choice of place, slug or personal banners. toStory comes last, since it replaces
 * the titles in both languages with one.
 */
import { currentCustomer } from '../../customer/customer.ts';
import type { Context, Resolvers } from '../../frame/domain.ts';
import { addMonths } from '../../frame/time.ts';
import { allBanners, type Banner, languageOf } from '../DomainContent.ts';

type Edition = { date?: string | null; locale?: string | null; preview?: boolean | null };

/** The banners that this customer may see at that moment. */
function offered(context: Context, { date, preview }: Edition): Banner[] {
  const { bank } = context;
  const customer = currentCustomer(context);
  const at = date ?? bank.clock.now().toISOString();
  // A preview lifts only the start date, so ended banners stay hidden. The start is inclusive and
  // the end exclusive. These are string comparisons, so both sides need the same ISO form.
  return allBanners(bank)
    .filter(({ from, until }) => (preview || !from || from <= at) && (!until || at < until))
    .filter((banner) => banner.isFor?.(bank, customer) ?? true);
}

const toStory =
  ({ origin }: Context, { locale }: Edition) =>
  (banner: Banner) => ({
    ...banner,
    title: banner.title[languageOf(locale)],
    ctaText: banner.ctaText[languageOf(locale)],
    thumbnail: { url: `${origin}/pictures/${banner.picture}.png` },
  });

export const bannerResolvers = {
  crossSellBanners: (_, { location, ...edition }, context) =>
    offered(context, edition)
      .filter(({ locations, personal }) => !personal && locations.includes(location))
      .map(toStory(context, edition)),

  contentfulKivStoryCollection(_, { segment: segments, slugs, ...edition }, context) {
    // Asking by slug skips the other conditions, so it also reaches personal banners. An empty
    // list of slugs still counts as asking, and finds none.
    const isAsked = ({ slug, locations, personal, segment }: Banner) =>
      slugs
        ? slugs.includes(slug)
        : !personal && locations.includes('Dashboard') && (!segment || segments?.includes(segment));
    return { items: offered(context, edition).filter(isAsked).map(toStory(context, edition)) };
  },

  customerSegmentRecommendation(_, __, context) {
    const { dateOfBirth } = currentCustomer(context);
    // Born less than 40 years ago. Without a date of birth the empty string sorts first, so the
    // customer isn't young.
    const isYoung = (dateOfBirth ?? '') > addMonths(context.bank.clock.today(), -12 * 40);
    const segments = isYoung ? ['TRAVELLER', 'SAVER'] : ['SAVER', 'FAMILY'];
    return { items: segments.map((recommendationSegment, index) => ({ recommendationSegment, rank: index + 1 })) };
  },

  customerExperience(_, __, context) {
    const params = [{ name: 'nickname', value: currentCustomer(context).nickname ?? '' }];
    return offered(context, {})
      .filter(({ personal }) => personal)
      .map(({ slug }) => ({ type: 'HERO_BANNER', slug, params }));
  },
} satisfies Resolvers['Query'];
