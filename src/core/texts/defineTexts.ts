import { SupportedLanguages } from './languages';

interface BilingualText {
  en: string;
  zh: string;
}

/** Every table adds its keys here from its own file, so that a wrong key does not compile. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Texts {}
export type TextKey = keyof Texts;
export type TextsOf<Table> = Record<keyof Table, BilingualText>;

const builtIn = new Map<string, BilingualText>();

/** Makes a table's texts known. A table arrives with the first file that imports it. */
export function defineTexts<Table extends Record<string, BilingualText>>(table: Table): Table {
  for (const [key, text] of Object.entries(table)) builtIn.set(key, text);
  return table;
}

export function builtInText(key: string, locale: SupportedLanguages): string | undefined {
  return builtIn.get(key)?.[locale === SupportedLanguages.ZhHant ? 'zh' : 'en'];
}
