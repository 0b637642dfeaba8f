/*
 * Builds the ordered list of quick actions for the transfer hub from a few display options and the
 * language. Each entry joins an icon, a text key and an analytics event with what a press should
 * lead to. The list is built anew on each call and holds only data and callbacks, so nothing
 * navigates until an action is run.
 */
import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { TextKey } from '#/core/texts/defineTexts';
import { SupportedLanguages } from '#/core/texts/languages';
import type { GradientsTextTypes } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import { PaymentEvents } from './hubTaggings';

/**
 * Besides its looks, an entry has either a payment step to start or an action of its own, so code
 * that handles a press must check which of the two keys is present.
 */
export type QuickAction = {
  icon: KivIconName;
  backgroundGradientColor: GradientsTextTypes;
  description: TextKey;
  analyticsEvent: PaymentEvents;
} & ({ syncStep: PaymentSteps; entryPoint?: string } | { action: (closeAction?: () => void) => void });

export type QuickActionOptions = {
  category: 'TRANSFER';
  showFpsIcon: boolean;
  /**
   * Counts only while showFpsIcon is true. Left out, it acts as false and puts the registration
   * entry first.
   */
  isFpsIconLast?: boolean;
  showQRCode: boolean;
};

export function getQuickActions(
  { showFpsIcon, isFpsIconLast, showQRCode }: QuickActionOptions,
  locale: SupportedLanguages,
): QuickAction[] {
  // Traditional Chinese gets its own icon and any other language falls back to the English one.
  // Registration and the FPS ID entry share the result.
  const fpsIcon = locale === SupportedLanguages.ZhHant ? 'fpsTc' : 'fpsEn';
  const register: QuickAction = {
    description: 'payment.actionHub.quickActions.registerKivWithFps',
    icon: fpsIcon,
    backgroundGradientColor: 'T5PinkOrange',
    analyticsEvent: PaymentEvents.PaymentsTransferHubRegisterFps,
    // The callback is not called here but travels to the settings route as a parameter; it is
    // undefined if the caller gave none.
    action: (closeAction) => NavigationService.navigateWithParams(Routes.SettingsFps, { closeAction }),
  };
  const qrCode: QuickAction = {
    description: 'payment.actionHub.quickActions.qrCodePayment',
    icon: 'qrCode',
    backgroundGradientColor: 'T5PinkOrange',
    analyticsEvent: PaymentEvents.PaymentsTransferHubQRCode,
    syncStep: PaymentSteps.SET_QR_CODE,
    entryPoint: 'Local Transfer - Quick Actions',
  };

  // Four entries are always there; the spreads add the optional ones. With showFpsIcon and
  // showQRCode true and isFpsIconLast unset, the order is registration, QR code, phone or email,
  // bank, move money, FPS ID. With isFpsIconLast true, registration moves behind FPS ID. The two
  // registration conditions exclude each other, so it cannot appear twice.
  return [
    ...(showFpsIcon && !isFpsIconLast ? [register] : []),
    ...(showQRCode ? [qrCode] : []),
    {
      description: 'payment.actionHub.quickActions.phoneEmailTransfer',
      icon: 'peerPeer',
      backgroundGradientColor: 'T1BlueGreen',
      analyticsEvent: PaymentEvents.PaymentsTransferHubPayPhoneEmail,
      syncStep: PaymentSteps.CHOOSE_PAYEE_PHONE_EMAIL,
    },
    {
      description: 'payment.actionHub.quickActions.bankTransfer',
      icon: 'bank',
      backgroundGradientColor: 'T2PinkPurple',
      analyticsEvent: PaymentEvents.PaymentsTransferHubPayBank,
      syncStep: PaymentSteps.CHOOSE_PAYEE_BANK,
    },
    {
      description: 'payment.actionHub.quickActions.moveMoney',
      icon: 'goals',
      backgroundGradientColor: 'T3PurpleBlue',
      analyticsEvent: PaymentEvents.PaymentsTransferHubMoveMoney,
      action: () => NavigationService.navigateWithParams(Routes.OwnAccountTransferStack),
    },
    {
      description: 'payment.actionHub.quickActions.fpsId',
      icon: fpsIcon,
      backgroundGradientColor: 'T4BluePurple',
      analyticsEvent: PaymentEvents.PaymentsTransferHubPayFpsId,
      syncStep: PaymentSteps.CHOOSE_PAYEE_FPS,
    },
    ...(showFpsIcon && isFpsIconLast ? [register] : []),
  ];
}
