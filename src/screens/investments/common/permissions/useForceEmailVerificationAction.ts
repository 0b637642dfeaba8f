import type { RouteName } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useInvestorEmailQuery } from './investorChecks.generated';
import { openForceEmailVerification } from './openForceEmailVerification';
import './texts';

/** For a customer who may not trade before the e-mail address is verified. */
export function useForceEmailVerificationAction(entryRoute: RouteName, showMessage: (text: string) => void) {
  const t = useTranslation();
  const { data, error, loading } = useInvestorEmailQuery({ fetchPolicy: 'cache-and-network' });
  const isVerified = !error && data?.customer.emailVerified === true;

  function handleEmailUnverified() {
    // The bank lifts its block a little later.
    if (isVerified) return showMessage(t('investments.stockDetails.error.emailVerifying.description'));
    openForceEmailVerification(entryRoute);
  }

  return { customerError: error, customerLoading: loading, handleEmailUnverified };
}
