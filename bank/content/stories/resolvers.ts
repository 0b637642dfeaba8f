/*
 * Answers the queries for banners, stories, segments and personal banners. Entries from all
 * domains pass through isOffered, which checks dates and customer, then through a filter for place
 * or segment, and are last turned into the answer's shape in one language. Personal banners are
 * held back from the general lists: customerExperience names them with their parameters, and the
 * app can fetch them by slug.
 */
import { currentCustomer } from '../../customer/customer.ts';
import type { Context, Resolvers } from '../../frame/domain.ts';
import { addMonths } from '../../frame/time.ts';
import { allBanners, allStories, type Banner, languageOf, type Story } from '../DomainContent.ts';

export type Edition = { date?: string | null; locale?: string | null; preview?: boolean | null };

/** Whether this customer may see an entry at that moment. */
export function isOffered(context: Context, { date, preview }: Edition) {
  const { bank } = context;
  const customer = currentCustomer(context);
  // Instants are compared as strings, which is right only while all are written in the same ISO
  // form.
  const at = date ?? bank.clock.now().toISOString();
  // Customer and time are fixed once, and the returned test serves the whole list. A preview lifts
  // only the start date: entries that have ended, or are for others, stay hidden.
  return ({ from, until, isFor }: Pick<Banner, 'from' | 'until' | 'isFor'>): boolean =>
    (preview || !from || from <= at) && (!until || at < until) && (isFor?.(bank, customer) ?? true);
}

const offered = (context: Context, edition: Edition): Banner[] =>
  allBanners(context.bank).filter(isOffered(context, edition));

/**
 * Banners carry no version here and so get 1.
 */
const entryOf = (slug: string, version = 1) => ({ sys: { id: slug }, version });

/**
 * The banner is spread first so that the translated title and label replace the bilingual ones. On
 * the home screen the hero picture is used where there is one; elsewhere the thumbnail comes from
 * the pictures route.
 */
const toBannerEntry =
  ({ origin }: Context, { locale }: Edition, isOnHome: boolean) =>
  (banner: Banner) => ({
    ...banner,
    ...entryOf(banner.slug),
    title: banner.title[languageOf(locale)],
    ctaText: banner.ctaText[languageOf(locale)],
    thumbnail: { url: origin + ((isOnHome && banner.heroPicture) || `/pictures/${banner.picture}.png`) },
  });

/**
 * The fields named here are taken out, which leaves the bilingual wording in `texts`. A story
 * without an animation answers null for it.
 */
const toStoryEntry =
  ({ origin }: Context, { locale }: Edition) =>
  ({ slug, version, order, gradient, thumbnail, picture, animation, cta, autoTransit, ...texts }: Story) => {
    const language = languageOf(locale);
    return {
      ...entryOf(slug, version),
      slug,
      order,
      autoTransit,
      backgroundGradient: gradient,
      thumbnailImage: { url: origin + thumbnail },
      thumbnailImageResizeMode: 'cover',
      thumbnailTitle: texts.thumbnailTitle[language],
      detailHeaderTitle: texts.headerTitle[language],
      detailImage: { url: origin + picture },
      detailImageResizeMode: 'cover',
      animationAsset: animation ? { url: origin + animation } : null,
      detailContentTitle: texts.title[language],
      detailContentDescription: texts.description[language],
      ctaButtonLabel: cta?.label[language],
      ctaLink: cta?.link,
    };
  };

export const storyResolvers = {
  crossSellBanners: (_, { location, ...edition }, context) =>
    offered(context, edition)
      .filter(({ locations, personal }) => !personal && locations.includes(location))
      .map(toBannerEntry(context, edition, location === 'Dashboard')),

  /** The app asks for banners here only for its home screen. */
  contentfulKivStoryCollection(_, { segment: segments, slugs, ...edition }, context) {
    // With neither segments nor slugs the answer is stories; with either one it is banners.
    if (!segments && !slugs) {
      const running = allStories(context.bank).filter(isOffered(context, edition));
      return { items: running.map(toStoryEntry(context, edition)) };
    }
    // Slugs take precedence and skip the checks on place, segment and personal, though not the one
    // in isOffered.
    const isAsked = ({ slug, locations, personal, segment }: Banner) =>
      slugs
        ? slugs.includes(slug)
        : !personal && locations.includes('Dashboard') && (!segment || segments?.includes(segment));
    return {
      items: offered(context, edition)
        .filter(isAsked)
        .map(toBannerEntry(context, edition, true)),
    };
  },

  customerSegmentRecommendation(_, __, context) {
    const { dateOfBirth } = currentCustomer(context);
    // Young means born after the day 40 years ago. On 2025-06-15, someone born on 1985-06-16 is
    // young and someone born a day earlier is not; nor is a customer without a date of birth.
    const isYoung = (dateOfBirth ?? '') > addMonths(context.bank.clock.today(), -12 * 40);
    const segments = isYoung ? ['TRAVELLER', 'SAVER'] : ['SAVER', 'FAMILY'];
    return { items: segments.map((recommendationSegment, index) => ({ recommendationSegment, rank: index + 1 })) };
  },

  customerExperience(_, __, context) {
    const { nickname, firstName } = currentCustomer(context);
    // The first name stands in only when the nickname is null or undefined.
    const params = [{ name: 'nickname', value: nickname ?? firstName }];
    return offered(context, {})
      .filter(({ personal }) => personal)
      .map(({ slug }) => ({ type: 'HERO_BANNER', slug, params }));
  },
} satisfies Resolvers['Query'];
