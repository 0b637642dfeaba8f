/*
 * Turns the parameters of a link into a refusal, a loading page, an error page with a retry, or
 * the consent form. The consent request and the customer's accounts are queried side by side, and
 * their states are combined before the form may mount. A refusal is looked for before the general
 * error, because it too arrives as an error of the consent query.
 */
import { AccountPage } from '#/components/cardPage/AccountPage';
import { getGraphQLErrors } from '#/core/graphql/serverErrors';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import '../iadsErrorTexts';
import { toBankLocale } from '../bankLocale';
import { LoadingComponent } from '../blocks/LoadingComponent';
import { useConsentRequestQuery } from '../dataSharing.generated';
import { IADSErrorCodes } from '../IADSErrors';
import type { AuthorisationRequest } from './AuthorisationRequest';
import { toAuthorizeInput } from './authoriseConsent';
import { ConsentForm } from './ConsentForm';
import { useShareableAccounts } from './useShareableAccounts';

/**
 * For these codes the page offers only a way back, without a retry. Other errors fall through to
 * the error page, which can refetch.
 */
const REFUSALS = [IADSErrorCodes.InvalidRequest, IADSErrorCodes.RequestExpired] as const;

/** Names the client that the bank holds for the consent, whatever the link says. */
export function IADSAuthorizeScreen({ route }: ScreenProps<'IADSAuthorizeScreen'>) {
  const { urlParams } = route.params;
  // A second link must not inherit what was ticked for the first.
  return <Authorisation key={JSON.stringify(urlParams)} request={urlParams} />;
}

function Authorisation({ request }: { request: AuthorisationRequest }) {
  const t = useTranslation();
  // `toAuthorizeInput` leaves out `moduleWorkflowType`; the form still reads it from the untouched
  // `request`.
  const variables = { input: toAuthorizeInput(request), locale: toBankLocale(useLocale()) };
  // With `no-cache`, Apollo neither reads the answer from its cache nor stores it there, so a
  // newly mounted request asks the server.
  const asked = useQueryState(
    useConsentRequestQuery({ variables, fetchPolicy: 'no-cache' }),
    (data) => data.consentRequest,
  );
  const { accounts, ...offered } = useShareableAccounts();
  const { isLoading, hasError, refetch } = combineQueries(asked, offered);
  // Only the first GraphQL error counts. Without one the comparison is with undefined, which
  // matches no code.
  const refusal = REFUSALS.find((code) => code === getGraphQLErrors(asked.error)[0]?.errorCode);

  if (refusal) {
    return (
      <AccountPage
        leftComponent={CloseButtonProps}
        primaryBtn={{ label: t('common.cta.gotIt'), onPress: NavigationService.goBack }}
      >
        <NoItemsView
          imageType="security"
          title={t(`errors.${refusal}.title`)}
          description={t(`errors.${refusal}.description`)}
        />
      </AccountPage>
    );
  }
  if (isLoading)
    return (
      <AccountPage leftComponent={CloseButtonProps}>
        <LoadingComponent />
      </AccountPage>
    );
  // The second condition catches an answer that brought neither an error nor a consent request,
  // and narrows the type for the spread below.
  if (hasError || !asked.data) return <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />;
  // The spread supplies `consent`, `client` and `isRenewal`, so the client's name on the form
  // comes from the query and not from the link.
  return <ConsentForm {...asked.data} request={request} accounts={accounts} />;
}
