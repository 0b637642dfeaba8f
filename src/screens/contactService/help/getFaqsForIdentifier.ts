/*
 * Reads FAQ entries by tag through Apollo and flattens them to plain strings. A failed request is
 * logged and becomes an empty list, so a caller cannot tell it from tags without questions.
 */
import type { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { config } from '#/core/config/config';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { SupportedLanguages } from '#/core/texts/languages';
import { GetAllFaqsDocument } from './faqs.generated';

/**
 * Sent as the limit of the query. There is no paging, so entries beyond it are not fetched.
 */
const MAX_FAQS = 200;

export type FaqEntry = { title: string; description: string; identifier: string };

/** The questions filed under any of the tags. Never fails, and needs no login. */
export async function getFaqsForIdentifier(
  locale: SupportedLanguages,
  tags: readonly FaqMainTags[],
): Promise<FaqEntry[]> {
  try {
    const { data } = await apolloClient.query({
      query: GetAllFaqsDocument,
      variables: { preview: config.contentful.enablePreview, tags: [...tags], locale, limit: MAX_FAQS },
      context: { allowRequestWithoutAuth: true },
    });
    // Missing fields become empty strings instead of dropping the item; useFaqSections later
    // removes entries without a title.
    return (data?.contentfulFrequentlyAskedQuestionsCollection?.items ?? []).map((item) => ({
      title: item?.question ?? '',
      description: item?.answer ?? '',
      identifier: item?.sys.id ?? '',
    }));
  } catch (error) {
    Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED });
    return [];
  }
}
