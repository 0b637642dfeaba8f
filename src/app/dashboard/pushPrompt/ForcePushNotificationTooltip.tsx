import type { ReactNode } from 'react';
import { Tooltip } from '#/components/spotlight/Tooltip';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import './texts';

const HIGHLIGHTED_AREA_SIZE = Spacings.XXL;
const KEY = 'settings.appSettings.notification.forcePushNotification.tooltip';

type Props = { isVisible: boolean; hideTooltip: () => void; children: ReactNode };

export function ForcePushNotificationTooltip({ isVisible, hideTooltip, children }: Props) {
  const t = useTranslation();

  function openSettings() {
    hideTooltip();
    NavigationService.navigateWithParams(Routes.NotificationSettings);
  }

  return (
    <Tooltip
      isVisible={isVisible}
      bottomModal
      modalOffsetX={Spacings.SM}
      backgroundColor={Colors.Primary.white}
      borderRadius={Spacings.SM}
      highlightedAreaFixedSize={{ width: HIGHLIGHTED_AREA_SIZE, height: HIGHLIGHTED_AREA_SIZE }}
      title={t(`${KEY}.title`)}
      description={t(`${KEY}.description`)}
      primaryButton={{ label: t(`${KEY}.cta`), onPress: openSettings }}
      tertiaryButton={{ label: t('common.cta.dismiss'), onPress: hideTooltip }}
    >
      {children}
    </Tooltip>
  );
}
