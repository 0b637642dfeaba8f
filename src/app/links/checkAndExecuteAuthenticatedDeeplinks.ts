import type { AppThunk } from '#/core/state/types';
import { handleCustomAndMarketingLinks, handleIADSLink } from './customLinks';
import { decodeSharpDelimitedUrl, type ParsedLink, parseUrl } from './parseUrl';
import { handleWebDomainUniversalLink } from './webDomainLinks';

type ChainHandler = (link: ParsedLink, url: string) => AppThunk<Promise<boolean>>;

const CHAIN: readonly ChainHandler[] = [handleWebDomainUniversalLink, handleIADSLink, handleCustomAndMarketingLinks];

/** Offers the link to one handler after another until one takes it. One that nobody takes is dropped. */
export const checkAndExecuteAuthenticatedDeeplinks =
  (received: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const url = decodeSharpDelimitedUrl(received);
    const link = parseUrl(url);
    for (const handle of CHAIN) {
      if (await dispatch(handle(link, url))) return;
    }
  };
