import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import { lastMomentOf, periodAt } from '../../frame/seasons.ts';
import { addDays, startOfDay } from '../../frame/time.ts';
import { artworkRoute } from '../artwork/route.ts';
import { type Banner, languageOf, type Wording } from '../DomainContent.ts';
import { merchantEntries } from '../merchants/domain.ts';
import { discoverPosts } from './discoverPosts.ts';
import { FOUNDING_MERCHANTS } from './foundingMerchants.ts';
import { postGroups } from './groups.ts';
import { HIGHLIGHTS } from './highlights.ts';
import type { Days, OfferCard, Post, Season, TermsSection } from './Post.ts';
import { productPosts } from './productPosts.ts';
import { SHARED_TERMS } from './sharedTerms.ts';
import { toTimeline } from './toTimeline.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    /** The day from which posts count theirs. */
    contentDay: string;
  }
}

type Edition = { bank: Bank; origin: string; locale?: string | null };
type Asked = { date?: string | null; preview?: boolean | null };

const allPosts = ({ domains }: Pick<Bank, 'domains'>) => domains.flatMap(({ content }) => content?.posts ?? []);
const allGroups = ({ domains }: Bank) => domains.flatMap(({ content }) => content?.postGroups ?? []);

/** The present or latest season, from the first moment of its first day to the last moment of its last. */
function seasonOf(bank: Bank, season: Season = {}, at: Date | string = bank.clock.now()) {
  const { from, until, rest } = season;
  if (from === undefined || until === undefined) return momentsOf(bank, season);
  const period = periodAt(bank.state.contentDay, [from, until], at, rest);
  return { startDate: period.from, endDate: lastMomentOf(period) };
}

function momentsOf({ state }: Bank, { from, until }: Days = {}) {
  const firstMomentOf = (day: number) => startOfDay(addDays(state.contentDay, day));
  return {
    startDate: from === undefined ? undefined : firstMomentOf(from),
    endDate: until === undefined ? undefined : new Date(Date.parse(firstMomentOf(until + 1)) - 1).toISOString(),
  };
}

function runsAt(bank: Bank, season: Season | undefined, at: string, isPreview = false): boolean {
  const { startDate, endDate } = seasonOf(bank, season, at);
  return (isPreview || !startDate || startDate <= at) && (!endDate || at <= endDate);
}

const isPublished =
  (bank: Bank, { date, preview }: Asked) =>
  ({ published }: { published?: Season }) =>
    runsAt(bank, published, (date ? new Date(date) : bank.clock.now()).toISOString(), preview ?? false);

function isForReader(context: Context) {
  const customer = currentCustomer(context);
  return ({ isFor }: Pick<Banner, 'isFor'>) => isFor?.(context.bank, customer) ?? true;
}

const postsFor = (context: Context, asked: Asked) =>
  allPosts(context.bank).filter(isPublished(context.bank, asked)).filter(isForReader(context));

/** Writes entries for one reader: in their language, and with full addresses. */
function editionOf({ bank, origin, locale }: Edition) {
  const language = languageOf(locale);
  const say = (wording: Wording | undefined) => wording?.[language].replaceAll('{origin}', origin);
  const picture = (path: string | undefined) => (path ? { url: origin + path } : undefined);

  const toOffer = ({ id, runs, title, description, condition, ctaText, ...offer }: OfferCard) => ({
    ...offer,
    ...seasonOf(bank, runs),
    sys: { id },
    title: say(title),
    description: say(description),
    condition: say(condition),
    ctaText: say(ctaText),
  });

  const toTerms = ({ title, content }: TermsSection) => ({ title: title[language], content: content[language] });

  const toHighlight = ({ id, picture: path, ...highlight }: (typeof HIGHLIGHTS)[number]) => ({
    ...highlight,
    sys: { id },
    title: say(highlight.title),
    description: say(highlight.description),
    longDescription: say(highlight.longDescription),
    primaryCtaText: say(highlight.primaryCtaText),
    secondaryCtaText: say(highlight.secondaryCtaText),
    backgroundImage: picture(path),
  });

  const toPost = (post: Post) => ({
    ...seasonOf(bank, post.promotion),
    ...post.versions,
    sys: { id: post.id ?? post.slug },
    slug: post.slug,
    tag: say(post.tag),
    title: say(post.title),
    subtitle: say(post.subtitle),
    body: say(post.body),
    ctaText: say(post.ctaText),
    ctaUrl: post.ctaUrl,
    coverImage: picture(post.cover),
    merchantLogo: picture(post.merchantLogo),
    theme: post.theme,
    order: post.order,
    shouldShufflePost: post.isShuffled ?? false,
    deeplinkUrl: post.deeplinkUrl,
    postType: post.postType,
    productCategories: [...(post.productCategories ?? [])],
    invitationCode: post.invitationCode,
    scratchCardCampaignId: post.scratchCardCampaignId,
    shareText: say(post.shareText),
    sharePosition: post.sharePosition,
    invitationCodesConfigsCollection: {
      items: (post.rewardOptions ?? [])
        .filter(({ runs }) => runsAt(bank, runs, bank.clock.now().toISOString()))
        .map((option) => ({
          invitationCode: option.invitationCode,
          title: say(option.title),
          description: say(option.description),
          image: picture(option.picture),
        })),
    },
    offersCollection: { items: (post.offers ?? []).map(toOffer) },
    timelinesCollection: { items: (post.timelines ?? []).map((timeline) => toTimeline(timeline, language)) },
    highlightsCollection: {
      items: HIGHLIGHTS.filter(({ slug }) => post.highlights?.includes(slug)).map(toHighlight),
    },
    featuredPostSectionsCollection: {
      items: Object.entries(post.sections ?? {}).map(([slug, wording]) => ({ slug, content: say(wording) })),
    },
    termsAndConditionsWithSectionsCollection: { items: (post.terms ?? []).map(toTerms) },
  });

  return { say, picture, toOffer, toHighlight, toPost, toTerms };
}

const has = (asked: string | null | undefined, value: string | undefined) => !asked || asked === value;
const hasAny = (asked: readonly string[] | null | undefined, values: readonly (string | undefined)[] = []) =>
  !asked || values.some((value) => value !== undefined && asked.includes(value));

/** Serves the posts of all domains, and has those of the Discover home itself. */
export const posts: Domain = {
  name: 'posts',
  schema: new URL('./schema.graphql', import.meta.url),
  routes: [artworkRoute],
  content: { posts: [...discoverPosts, ...productPosts], postGroups },
  seed({ state, clock }) {
    state.contentDay = clock.today();
  },
  resolvers: {
    Query: {
      contentfulDiscoverFeaturedPostCollection(_, asked, context) {
        const { toPost } = editionOf({ ...context, locale: asked.locale });
        const items = postsFor(context, asked).filter(
          (post) =>
            has(asked.slug, post.slug) &&
            has(asked.id, post.id ?? post.slug) &&
            has(asked.websiteSlug, post.websiteSlug) &&
            has(asked.campaignId, post.invitationCode) &&
            has(asked.scratchCardCampaignId, post.scratchCardCampaignId) &&
            hasAny(asked.campaignIds, [post.slug, post.invitationCode]) &&
            hasAny(asked.postTypes, [post.postType]) &&
            hasAny(asked.locations, post.locations) &&
            hasAny(asked.productCategories, post.productCategories),
        );
        return { items: items.map(toPost) };
      },
      contentfulDiscoverFeaturedPostGroupCollection(_, asked, context) {
        const { bank, origin } = context;
        const { say, picture, toPost } = editionOf({ bank, origin, locale: asked.locale });
        const published = postsFor(context, asked);
        const toMerchants = (ids: readonly string[]) => {
          const items = ids.flatMap((id) => merchantEntries({ bank, origin, locale: asked.locale }, [id]));
          return { total: items.length, items };
        };
        const groups = allGroups(bank)
          .filter(isPublished(bank, asked))
          .filter(({ slug }) => has(asked.slug, slug) && hasAny(asked.campaignIds, [slug]))
          .filter(({ sections }) => asked.campaignIds || sections);
        return {
          items: groups.map((group) => ({
            ...group.versions,
            sys: { id: group.slug },
            slug: group.slug,
            title: say(group.title),
            headerTitle: say(group.headerTitle),
            headerSubtitle: say(group.headerSubtitle),
            coverImage: picture(group.cover),
            sectionsCollection: {
              items: (group.sections ?? []).map((section) => ({
                sys: { id: section.id },
                title: say(section.title),
                description: say(section.description),
                postsCollection: {
                  items: section.posts.flatMap((slug) => published.filter((post) => post.slug === slug)).map(toPost),
                },
                merchantsCollection: toMerchants(section.merchants ?? []),
              })),
            },
          })),
        };
      },
      contentfulDiscoverOfferCardCollection(_, { ids, locale }, { bank, origin }) {
        const offers = allPosts(bank).flatMap((post) => post.offers ?? []);
        const { toOffer } = editionOf({ bank, origin, locale });
        return { items: offers.filter(({ id }) => ids.includes(id)).map(toOffer) };
      },
      contentfulDiscoverHighlightCollection(_, { slug, id, locale }, context) {
        const { toHighlight } = editionOf({ ...context, locale });
        const items = HIGHLIGHTS.filter((highlight) => has(slug, highlight.slug) && has(id, highlight.id));
        return { items: items.filter(isForReader(context)).map(toHighlight) };
      },
      foundingMerchants: (_, { tier, locale }, { origin }) =>
        FOUNDING_MERCHANTS.filter(({ tiers }) => hasAny(tier ? [tier] : null, tiers)).map(({ logo, ...merchant }) => ({
          ...merchant,
          title: merchant.title[languageOf(locale)],
          merchantLogo: { url: origin + logo },
        })),
      termsAndConditions: (_, { slug, locale }, { bank, origin }) =>
        (SHARED_TERMS.get(slug) ?? []).map(editionOf({ bank, origin, locale }).toTerms),
    },
  },
};
