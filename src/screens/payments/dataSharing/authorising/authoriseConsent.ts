import { IS_DEVELOPMENT_BUILD } from '#/core/config/config';
import { openUrl } from '#/core/device/urls';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { OAuthAuthorizeInput, PermitAccountsInput } from '#/core/graphql/schema.generated';
import { CONSUMER, KIV_DOMAIN, LOCAL_DEEPLINK_DOMAIN } from '../constants';
import { OAuthAuthorizeDocument, OAuthDeclineDocument, PermitAccountsDocument } from '../dataSharing.generated';
import type { AuthorisationRequest } from './AuthorisationRequest';
import type { ShareableAccount } from './useShareableAccounts';

export const toAuthorizeInput = ({ moduleWorkflowType: _, ...request }: AuthorisationRequest): OAuthAuthorizeInput =>
  request;

/** `selected` is in the order in which the customer chose. */
export function toPermittedAccounts(consentId: string, selected: readonly ShareableAccount[]): PermitAccountsInput {
  const record: PermitAccountsInput = { consentId };
  for (const { id, kind } of selected) {
    if (kind === 'main') record.permittedDepositMainAccountId = id;
    else if (kind === 'investmentCash') record.permittedInvestmentCashAccountId = id;
    else record.permittedDepositSubAccountIds = [...(record.permittedDepositSubAccountIds ?? []), id];
  }
  return record;
}

/** Only an address on the bank's own host changes, never one that merely mentions it. */
export function toOpenableAddress(redirectUri: string): string {
  const { host, pathname, search, hash } = new URL(redirectUri);
  return host === KIV_DOMAIN ? `${LOCAL_DEEPLINK_DOMAIN}${pathname.slice(1)}${search}${hash}` : redirectUri;
}

async function handCodeToTestClient(redirectUri: string | null | undefined) {
  if (!redirectUri) throw new AppError('authData?.oAuthAuthorize.redirectUri null');
  const code = new URL(redirectUri).searchParams.get('code');
  if (code) await openUrl(`tspdev://callback?code=${encodeURIComponent(code)}&bank=KIV&moduleType=consumer`);
}

/** Resolves with whether the accounts are shared and the customer has been handed back to the client. */
export async function authoriseConsent(
  request: AuthorisationRequest,
  selected: readonly ShareableAccount[],
): Promise<boolean> {
  const { data } = await apolloClient.mutate({
    mutation: OAuthAuthorizeDocument,
    variables: { input: toAuthorizeInput(request) },
  });
  const redirectUri = data?.oAuthAuthorize?.redirectUri;

  if (IS_DEVELOPMENT_BUILD && request.moduleWorkflowType === CONSUMER) {
    await handCodeToTestClient(redirectUri);
    return false;
  }
  if (!redirectUri) return false;

  const permitted = await apolloClient.mutate({
    mutation: PermitAccountsDocument,
    variables: { input: toPermittedAccounts(request.consentId, selected) },
  });
  if (!permitted.data?.permitAccounts) throw new Error('The bank did not confirm the permitted accounts.');
  await openUrl(toOpenableAddress(redirectUri));
  return true;
}

/** Tells the client, at the address that the bank holds for it. */
export async function declineConsent(request: AuthorisationRequest): Promise<void> {
  const { data } = await apolloClient.mutate({
    mutation: OAuthDeclineDocument,
    variables: { input: toAuthorizeInput(request) },
  });
  const redirectUri = data?.oAuthDecline?.redirectUri;
  // The refusal stands, whether or not the client's app is on this phone.
  if (redirectUri) await openUrl(toOpenableAddress(redirectUri)).catch(() => undefined);
}
