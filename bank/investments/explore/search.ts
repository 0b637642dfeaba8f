import { type Instrument, instrumentsOf } from '../instruments/catalogue.ts';

const MAX_RESULTS = 30;

/** How well a security answers to a text: 0 for its own code, and nothing when it does not. */
function rankOf({ ticker, ric, nameEn, nameZh }: Instrument, text: string): number | undefined {
  const code = ticker.toLowerCase();
  // Hong Kong's codes are typed with and without their leading zeros.
  if (code === text || ric.toLowerCase().startsWith(`${text}.`)) return 0;
  if (code.startsWith(text)) return 1;
  const name = nameEn.toLowerCase();
  if (name.startsWith(text) || nameZh?.startsWith(text)) return 2;
  if (name.includes(` ${text}`)) return 3;
  return name.includes(text) || nameZh?.includes(text) || ric.toLowerCase().startsWith(text) ? 4 : undefined;
}

export function searchInstruments(text: string): Instrument[] {
  const wanted = text.trim().toLowerCase();
  if (!wanted) return [];
  return [...instrumentsOf('HK'), ...instrumentsOf('US')]
    .flatMap((instrument) => {
      const rank = rankOf(instrument, wanted);
      return rank === undefined ? [] : [{ instrument, rank }];
    })
    .sort((a, b) => a.rank - b.rank)
    .slice(0, MAX_RESULTS)
    .map(({ instrument }) => instrument);
}
