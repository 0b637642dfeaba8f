/*
 * Asks the applicant to scan their document again, and polls the customer status and the identity
 * retries for as long as the page is mounted. The scan button and the capture component are
 * siblings here and share no props.
 */
import './texts';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { LanguageButton } from '#/auth/login/LanguageButton';
import { useLogOutButton } from '#/auth/session/useLogOutButton';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { DocumentCapture } from '../identity/DocumentCapture';
import { useRepeatedCheck } from '../identity/useRepeatedCheck';
import { refreshIdvRetry, useCustomerStatusPolling, useIdvRetriesPolling } from './waitingHooks';

export function OnboardingRetryApplicationScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const logOut = useLogOutButton();
  // The callback refreshes the retry state in the store. What the hook returns is spread over the
  // main button after the label, so a label in it would replace the translated one.
  const scan = useRepeatedCheck(() => dispatch(refreshIdvRetry()));
  useCustomerStatusPolling();
  // The answer to a scan may be lost, and the bank takes no second one.
  useIdvRetriesPolling();

  return (
    <>
      <TopNavBar centerComponent={<LanguageButton theme="light" />} />
      <ExplanationPage
        picture="onboardingScanCard"
        title={t('postOnboarding.retry.title')}
        description={t('postOnboarding.retry.description')}
        primaryBtn={{ label: t('postOnboarding.retry.cta'), ...scan }}
        tertiaryBtn={logOut}
      />
      <DocumentCapture />
    </>
  );
}
