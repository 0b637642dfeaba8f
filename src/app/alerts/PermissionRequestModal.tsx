/*
 * Explains in a modal why a permission is wanted, with a picture and texts picked by the
 * permission's name. It asks for nothing itself: both answers go to the caller's handlers.
 */
import '#/core/device/texts';
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { PermissionRequestModalProps } from '#/core/views/CoreViewsContext';
import { KRVModal } from '#/designKit/modal/KRVModal';
import type { ImageType } from '#/designKit/theme/ImageType';
import type { AllowedPermission } from '#/platform/permissions/types';
import { NoticePage } from './NoticePage';

/**
 * The Record type makes a new permission fail to compile until it has a picture.
 */
const IMAGES: Record<AllowedPermission, ImageType> = {
  AdTracking: 'promotions',
  Bluetooth: 'onboardingScheduleACall',
  Camera: 'camera',
  Contacts: 'noPayee',
  Location: 'location',
  Microphone: 'onboardingScheduleACall',
  Storage: 'file',
};

export function PermissionRequestModal(props: PermissionRequestModalProps) {
  // When blocked, only the button's label changes; onAllow is called either way, so the caller
  // must tell the two cases apart.
  const { isVisible, permission, isBlocked, onAllow, onRefuse } = props;
  const t = useTranslation();
  const title = t(`permission.request.${permission}.title`);

  // The back button counts as a refusal, so the caller gets an answer then too.
  return (
    <KRVModal isVisible={isVisible} onBackButtonPress={onRefuse} aria-label={title}>
      <NoticePage
        image={IMAGES[permission]}
        title={title}
        description={t(`permission.request.${permission}.description`)}
        primaryButton={{
          label: t(isBlocked ? 'common.permission.openSettings' : 'common.cta.continue'),
          onPress: onAllow,
        }}
        secondaryButton={{ label: t('common.notNow'), onPress: onRefuse }}
      />
    </KRVModal>
  );
}
