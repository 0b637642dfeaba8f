import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { ForceUpdateTemplate } from '../ForceUpdateTemplate';
import './texts';

export type WalletVerificationResult = { deviceName: string; hasMoreDevices: boolean };

export function ForceWalletVerificationApprove({ route }: ScreenProps<'ForceWalletVerificationApprove'>) {
  return <Result verdict="approved" {...route.params} />;
}

export function ForceWalletVerificationReject({ route }: ScreenProps<'ForceWalletVerificationReject'>) {
  return <Result verdict="rejected" {...route.params} />;
}

const askAboutNextDevice = () => NavigationService.replace(Routes.ForceWalletVerification);

function Result({
  verdict,
  deviceName,
  hasMoreDevices,
}: WalletVerificationResult & { verdict: 'approved' | 'rejected' }) {
  const t = useTranslation();
  useBackHandler({ backHandler: askAboutNextDevice, isDisabled: !hasMoreDevices });

  return (
    <ForceUpdateTemplate
      image={verdict === 'approved' ? 'success' : 'security'}
      title={t(`cards.walletVerification.${verdict}.title`)}
      description={t(`cards.walletVerification.${verdict}.description`, { device: deviceName })}
      primaryBtn={
        hasMoreDevices
          ? { label: t('cards.walletVerification.cta.nextDevice'), onPress: askAboutNextDevice }
          : { label: t('common.cta.done'), onPress: NavigationService.goBack }
      }
    />
  );
}
