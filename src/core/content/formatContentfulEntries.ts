/*
 * Turns the content service's list into a lookup from identifier to the text in each language.
 */
import { type AppStrings, SupportedLanguages } from '#/core/texts/languages';

type ContentEntry = { identifier?: string | null; enUs?: string | null; zhHant?: string | null };

/** Of two entries with one identifier the later wins. */
export function formatContentfulEntries(entries: readonly (ContentEntry | null)[]): { appStrings: AppStrings } {
  // Drops null entries and those whose identifier is null or empty.
  const named = entries.flatMap((entry) => (entry?.identifier ? [{ ...entry, identifier: entry.identifier }] : []));
  // Gives equal contents the same key order, so that comparing them as JSON ignores the order of
  // the answer. The sort is stable, which keeps the later duplicate last.
  named.sort((a, b) => Number(a.identifier > b.identifier) - Number(a.identifier < b.identifier));
  return {
    appStrings: Object.fromEntries(
      named.map(({ identifier, enUs, zhHant }) => [
        identifier,
        { [SupportedLanguages.En]: enUs, [SupportedLanguages.ZhHant]: zhHant },
      ]),
    ),
  };
}
