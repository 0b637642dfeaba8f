import { SupportedLanguages } from './languages';

/** "Bitcoin (BTC)", or "比特幣（BTC）". */
export const nameWithAddition = (locale: SupportedLanguages, name: string, addition: string): string =>
  locale === SupportedLanguages.ZhHant ? `${name}（${addition}）` : `${name} (${addition})`;
