/*
 * Loads the questions for primary and related tags in the current language and returns them as two
 * lists. It reads again when the locale or the content of the tags changes.
 */
import { useEffect, useState } from 'react';
import type { FaqMainTags, FaqTopics } from '#/components/moreMenu/FaqMainTags';
import type { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { type FaqEntry, getFaqsForIdentifier } from './getFaqsForIdentifier';

export const FaqSections = {
  PrimaryFaqs: 'PrimaryFaqs',
  NeedMoreHelp: 'NeedMoreHelp',
  RelatedQuestion: 'RelatedQuestion',
} as const;
export type FaqSections = (typeof FaqSections)[keyof typeof FaqSections];

/**
 * NeedMoreHelp is left out because it holds no questions.
 */
type Questions = Record<Exclude<FaqSections, 'NeedMoreHelp'>, FaqEntry[]>;

/**
 * Absent or empty tags give an empty list without a request.
 */
async function read(locale: SupportedLanguages, tags: readonly FaqMainTags[] = []) {
  const entries = tags.length > 0 ? await getFaqsForIdentifier(locale, tags) : [];
  return entries.filter(({ title }) => title);
}

async function readSections(locale: SupportedLanguages, { primaryTags, relatedTags }: FaqTopics): Promise<Questions> {
  const [primary, related] = await Promise.all([read(locale, primaryTags), read(locale, relatedTags)]);
  // Primary wins: with a and b as primary and b and c as related, only c stays related.
  const shown = new Set(primary.map(({ identifier }) => identifier));
  return { PrimaryFaqs: primary, RelatedQuestion: related.filter(({ identifier }) => !shown.has(identifier)) };
}

/** The questions of the topics, each of them once; none while they load. */
export function useFaqSections({ primaryTags, relatedTags }: FaqTopics) {
  const locale = useLocale();
  const [sections, setSections] = useState<Questions>();
  // Callers write their lists in place, so they are compared by what they hold.
  const topics = JSON.stringify({ primaryTags, relatedTags });

  useEffect(() => {
    // The cleanup clears this flag, so a slow answer for an earlier locale or topic cannot
    // overwrite a newer one.
    let isWanted = true;
    void readSections(locale, JSON.parse(topics)).then((found) => isWanted && setSections(found));
    return () => {
      isWanted = false;
    };
  }, [locale, topics]);

  // The sections already found stay until the new answer replaces them.
  return { sections, refetch: () => readSections(locale, { primaryTags, relatedTags }).then(setSections) };
}
