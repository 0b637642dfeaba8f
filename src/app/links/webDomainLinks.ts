import { config } from '#/core/config/config';
import { AppError } from '#/core/errors/AppError';
import type { LinkParams } from '#/core/links/FeatureLink';
import {
  UniversalLinkTypes as Paths,
  UNIVERSAL_LINK_FEATURE_IAM_SMART,
  type WebLinkKind,
} from '#/core/links/linkTypes';
import type { AppThunk } from '#/core/state/types';
import { IADSErrorCodes } from '#/screens/payments/dataSharing/IADSErrors';
import type { ParsedLink } from './parseUrl';
import { runLinkHandler } from './runLinkHandler';

// Every build takes the paths of every environment.
const PAYMENT_PATHS: readonly string[] = [Paths.FpsPayment, Paths.FpsPaymentDev, Paths.FpsPaymentStg];
const OPEN_API_PATHS: readonly string[] = [Paths.OpenAPI, Paths.OpenAPIDev, Paths.OpenAPIStg];
const IADS_PATHS: readonly string[] = [Paths.IADS, Paths.IADSDev, Paths.IADSStg];

export const isWebDomainUniversalLink = (hostname: string): boolean => hostname === config.universalLinkHost;

export const isUniversalLinkFeature = (feature: string, params: LinkParams): boolean => params.feature === feature;

function kindOf(path: string, params: LinkParams): WebLinkKind | undefined {
  if (path.startsWith(Paths.promotions) || path.startsWith(Paths.promotionsZh)) return 'promotions';
  if (PAYMENT_PATHS.includes(path)) return 'appToAppPayment';
  if (OPEN_API_PATHS.includes(path)) {
    return isUniversalLinkFeature(UNIVERSAL_LINK_FEATURE_IAM_SMART, params) ? undefined : 'consentAuthorisation';
  }
  if (!IADS_PATHS.includes(path)) return undefined;
  if (!params.code) throw new AppError(IADSErrorCodes.AccessDeclined);
  return 'consentReturn';
}

/** Takes every link on the bank's web domain, also one whose path leads nowhere in the app. */
export const handleWebDomainUniversalLink =
  ({ hostname, pathname, params }: ParsedLink): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    if (!isWebDomainUniversalLink(hostname)) return false;
    const kind = kindOf(pathname, params);
    if (kind) await dispatch(runLinkHandler(kind, { hostname, path: pathname, params }));
    return true;
  };
