import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';

// biome-ignore format: one line for each initial
export const US_MARKET: readonly string[] = [
  'AETH.NB', 'ARKA.NB', 'ARKC.NB', 'ARKY.NB', 'ARKZ.NB',
  'BETE.NB', 'BETH.NB', 'BITC.NB', 'BITI.NB', 'BITO.NB', 'BITU.NB', 'BITX.NB', 'BTCL.NB', 'BTCZ.NB', 'BTOP.NB', 'BTRN.NB',
  'EETH.NB', 'EFUT.NB', 'ETHD.NB', 'ETHT.NB', 'ETHU.NB',
  'GCC.NB', 'SBIT.NB', 'SETH.NB', 'YBTC.NB',
  'BITS.NB', 'BTF.NB', 'BTFX.NB', 'MAXI.NB',
];

// biome-ignore format: as above
export const HK_MARKET: readonly string[] = [
  '3008.HK', '3009.HK', '3042.HK', '3046.HK', '3171.HK', '3179.HK', '3439.HK', '3066.HK', '3068.HK', '3135.HK', '7376.HK',
];

type CryptoEtf = { ric: string; title: string };

/** The exchange-traded funds of a market that follow crypto assets. Hong Kong's are known by their codes. */
export function filterMockData(market: string): CryptoEtf[] | undefined {
  if (market === 'US') return US_MARKET.map((ric) => ({ ric, title: formatStockTitle(ric) }));
  if (market === 'HK') return HK_MARKET.map((ric) => ({ ric, title: ric }));
  return undefined;
}
