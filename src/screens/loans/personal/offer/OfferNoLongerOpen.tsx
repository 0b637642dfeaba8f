/*
 * Tells the customer that an offer can no longer be taken up and leads back to the application it
 * belonged to.
 */
import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';

export function OfferNoLongerOpen({ applicationId }: { applicationId: string }) {
  const t = useTranslation();
  return (
    <SorryScreen
      title={t('personalLoan.offer.closed.title')}
      description={t('personalLoan.offer.closed.description')}
      primaryBtn={{
        label: t('personalLoan.offer.closed.viewApplication'),
        // Uses popTo rather than opening another page on top, so that the closed offer isn't left
        // underneath.
        onPress: () => NavigationService.popTo(Routes.PersonalLoanApplicationDetailsScreen, { applicationId }),
      }}
    />
  );
}
