/*
 * Describes the data sharing feature to the app: its route names, the parameters each route takes,
 * and loaders for its screens and error texts. Screens and errors are imported on demand, so their
 * modules are not loaded along with this one.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { AuthorisationRequest } from './authorising/AuthorisationRequest';
import type { OAuthClientFragment } from './consents.generated';
import type { ConsumerBank } from './iadsSlice';
import type { NamedBank } from './linking/consumerBanks';

/**
 * Merged into the app-wide route types, so navigation calls are checked against these parameters.
 * A new screen needs an entry both here and in the routes below.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    AccountInformationSharingScreen: undefined;
    AccountInformationAccessScreen: undefined;
    InformationSharingDetailsScreen: { urlParams: Pick<AuthorisationRequest, 'consentId'> };
    InformationConsumerSharingDetailsScreen: {
      isDetailsMode: boolean;
      haveRevoke: boolean;
      bank: NamedBank;
      consentId: string;
    };
    IADSAuthorizeScreen: { urlParams: AuthorisationRequest };
    IADSSuccessScreen: { consentId: string; client: OAuthClientFragment };
    IADSPicsScreen: undefined;
    /**
     * Without a bank the customer picks one from a list. With one, the screen renews that link.
     */
    IADSConsumerScreen: { bank?: NamedBank } | undefined;
    IADSConsumerSuccessScreen: { code: string; bank: ConsumerBank };
  }
}

export const dataSharingFeature: Feature = {
  name: 'dataSharing',
  errors: async () => (await import('./IADSErrors')).IADSErrors,
  routes: routesOf(async () => (await import('./screens')).screens, {
    AccountInformationSharingScreen: {},
    AccountInformationAccessScreen: {},
    InformationSharingDetailsScreen: {},
    InformationConsumerSharingDetailsScreen: {},
    IADSAuthorizeScreen: {},
    IADSSuccessScreen: {},
    IADSPicsScreen: {},
    IADSConsumerScreen: {},
    IADSConsumerSuccessScreen: {},
  }),
};
