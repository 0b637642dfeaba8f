/*
 * Gathers the settings that do not vary by environment and derives those that do: the links from
 * an entry of `ownLinks.json`, the endpoints from two base addresses. All three results are parts
 * to be merged into a full `Config`. Two of them are checked with `satisfies`, which rejects a
 * misspelt key yet keeps the narrower inferred types.
 */
import app from '../../../app.json';
import ownLinks from './ownLinks.json';
import type { Config } from './types';

/** What is the same in every environment. */
export const shared = {
  appVersion: app.expo.version,
  oauthClientId: 'fkvfygqplsamk',
  oauthState: 'k7Qm2x',
  enableActionLogger: false,
  enableKeycloak: process.env.EXPO_PUBLIC_IDENTITY_PROVIDER === 'keycloak',
  enableDynamicTheme: false,
  enableAppsFlyer: true,
  enableMoEngage: true,
  enablePaymentV5: true,
  enableCardActivationLongInput: false,
  enableMockCardCvv: false,
  enableRequestMoneyWithBankAccount: true,
  enableSpikeDataCall: false,
  enableResumeChatAfterLogin: true,
  enableHandleChatListAfterEnding: true,
  maxSavedConversations: 5,
  conversationUploadFileWaitingTime: 60_000,
  investments: { isIpoEditOrderEnabled: false },
  mutualFunds: { enableCancelOrder: true },
  credit: { enableMerchantInstalment: false },
  skipVersionCheck: false,
  skipMaintenanceCheck: false,
  loggedOutIdleTime: 300_000,
  sessionTimeoutAlertTime: 30_000,
  contentful: { enablePreview: false },
  androidNotificationChannelId: 'kiv-bank',
  androidNotificationPromoChannelId: 'kiv-bank-promotions',
  localNotification: { resumeOnboardingNotificationTimer: 86_400_000 },
  onboarding: { refreshedDesign: true },
  jumio: { enableSkip: false },
  daon: { extendedLog: false },
} satisfies Partial<Config>;

/** What leads into this app. Staging has its own, or a phone with both apps would open either. */
export function linksOf(environment: keyof typeof ownLinks) {
  // The parameter's type comes from the JSON file, so an environment without an entry there fails
  // the type check.
  const { scheme, hosts } = ownLinks[environment];
  // `own` holds top-level keys of `Config`, while `adjust` holds only two keys of `Config.adjust`,
  // so the caller has to merge it with the rest and not assign it whole.
  return {
    own: { appScheme: `${scheme}://`, universalLinkHost: hosts.web },
    /** The two prefixes that mark an attribution link. */
    adjust: { universalLinkScheme: `https://${hosts.attribution}`, brandedDomainScheme: `https://${hosts.branded}` },
  };
}

/** The bank's endpoints, which lie under the same paths in every environment. */
export function endpoints({ api, identity }: { api: string; identity: string }) {
  // Both ways to log in return to this one address. The bases must come without a trailing slash,
  // since `x/` would give `x//callback`.
  const redirectUri = `${identity}/callback`;
  const keycloak = `${identity}/keycloak`;
  // The anchored pattern changes only the leading `http`, so `http` becomes `ws` and `https`
  // becomes `wss`. `new URL` throws on a relative address, and `hostname` drops the port. The set
  // keeps a host that serves both bases from being listed twice.
  return {
    authUrls: {
      authenticateUrl: `${identity}/am/json`,
      authorizeUrl: `${identity}/am/oauth2`,
      accessTokenUrl: `${identity}/am/oauth2/access_token`,
      redirectUri,
    },
    keycloakAuthUrls: {
      baseUrl: keycloak,
      authenticateUrl: `${keycloak}/auth`,
      accessTokenUrl: `${keycloak}/token`,
      redirectUri,
      forgotPasscodeUrl: `${keycloak}/forgot-passcode`,
      logoutUrl: `${keycloak}/revoke`,
    },
    gqlUrls: { apiHost: `${api}/graphql`, apiHostWs: `${api.replace(/^http/, 'ws')}/graphql` },
    contentUrl: `${api}/content/graphql`,
    insurerClaimUrl: `${api}/insurer/claims`,
    datadog: { firstPartyHosts: [...new Set([api, identity].map((url) => new URL(url).hostname))].join(',') },
  } satisfies Partial<Config>;
}
