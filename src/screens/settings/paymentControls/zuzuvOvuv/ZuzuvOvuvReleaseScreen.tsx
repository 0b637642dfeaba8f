/*
 * Moves money in one currency, named by the route, out of the locked account through the shared
 * transfer form, with a scam warning above the amount. It passes no minimum and no consent, so the
 * form falls back to 0 and agreed.
 */
import { PageNote } from '#/components/groundPage/PageNote';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useLockedBalance } from './useLockedBalance';
import { ZuzuvOvuvTransferForm } from './ZuzuvOvuvTransferForm';
import '../texts';

export function ZuzuvOvuvReleaseScreen({ route }: ScreenProps<'ZuzuvOvuvRelease'>) {
  const t = useTranslation();
  const { locked, isLoading, refetch } = useLockedBalance(route.params.denomination);
  // A balance read earlier wins over loading and errors, so the refresh after an order does not
  // unmount the form and lose its success message.
  if (!locked)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;

  return (
    <ZuzuvOvuvTransferForm
      direction="release"
      accountId={locked.accountId}
      currency={locked.denomination}
      available={locked.balance}
    >
      <PageNote
        isVisible
        type="yellow"
        title={t('settings.paymentFeature.scam.title')}
        description={t('settings.paymentFeature.scam.description')}
      />
    </ZuzuvOvuvTransferForm>
  );
}
