/*
 * Shows a company's logo by its ticker, with the picture taken from the origin of the content
 * address and the investments icon as fallback.
 */
import { config } from '#/core/config/config';
import { DynamicLogo, type DynamicLogoProps } from './DynamicLogo';

/** Codes that are numbers have at least four digits in a picture's name. */
function getStockImageId(ticker: string | null | undefined): string | undefined {
  // Without a ticker there is no image id, so `DynamicLogo` goes straight to its icon.
  if (!ticker) return undefined;
  // "5" becomes "0005"; "00700" is longer than four digits already and stays, as does "AAPL".
  return /^\d+$/.test(ticker) ? ticker.padStart(4, '0') : ticker;
}

type Props = { ticker?: string | null } & Omit<DynamicLogoProps, 'urlTemplate' | 'imageId' | 'fallbackIconName'>;

export function StockCompanyLogo({ ticker, ...props }: Props) {
  // Just scheme, host and port are kept, so a path in `contentUrl` does not end up in the
  // picture's address.
  const { origin } = new URL(config.contentUrl);
  return (
    <DynamicLogo
      {...props}
      urlTemplate={`${origin}/static/symbols/{imageId}.png`}
      imageId={getStockImageId(ticker)}
      fallbackIconName="investments"
    />
  );
}
