/*
 * Sorts incoming sharing links into two flows. A link with a code for the consumer workflow goes
 * on to createAccountConsentToken. The others must carry the required parameters, and then open
 * the authorisation screen with those parameters renamed to the app's own style.
 */
import { AppError } from '#/core/errors/AppError';
import type { FeatureLink, LinkParams } from '#/core/links/FeatureLink';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import { createAccountConsentToken } from './createAccountConsentToken';
import { IADSErrorCodes } from './IADSErrors';

const REQUIRED_PARAMS = ['client_id', 'redirect_uri', 'state', 'response_type', 'scope'] as const;

type AuthorisationParams = LinkParams & Record<(typeof REQUIRED_PARAMS)[number], string>;

/**
 * Tests for truthiness, so a parameter that is present but empty is refused like a missing one.
 */
export const isValidIADSAuthorisationParams = (params: LinkParams): params is AuthorisationParams =>
  REQUIRED_PARAMS.every((name) => params[name]);

/** Clients encode the address twice, and the link's parser has undone one of the two. */
function decodeRedirectUri(uri: string): string {
  // An escape that is cut short makes decodeURIComponent throw: 'a%2Fb' becomes 'a/b', but 'a%2'
  // fails and ends as an AppError.
  try {
    return decodeURIComponent(uri);
  } catch {
    throw new AppError(IADSErrorCodes.AuthenticationCallFailed, { debugMessage: 'Malformed redirect_uri' });
  }
}

/** Another firm asks to read the customer's accounts, or another bank hands the customer back. */
export const handleIADSAuthorisation =
  (link: FeatureLink): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { params, open } = link;
    // Checked first, so that a returning customer's link need not pass the check for the required
    // parameters. A code with another workflow type does not count as a return.
    if (params.code && params.module_workflow_type === 'consumer') return dispatch(createAccountConsentToken(link));
    if (!isValidIADSAuthorisationParams(params)) throw new AppError(IADSErrorCodes.AuthenticationCallFailed);

    open(Routes.IADSAuthorizeScreen, {
      navAnimation: NavigationAnimation.FromBottom,
      urlParams: {
        consentId: params.consent_id ?? '',
        clientId: params.client_id,
        redirectUri: decodeRedirectUri(params.redirect_uri),
        state: params.state,
        responseType: params.response_type,
        scope: params.scope,
        moduleWorkflowType: params.module_workflow_type ?? 'provider',
      },
    });
  };
