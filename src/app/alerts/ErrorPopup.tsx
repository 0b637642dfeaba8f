import { useHotline } from '#/core/device/useHotline';
import type { ErrorPopupProps } from '#/core/views/CoreViewsContext';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';

export function ErrorPopup({ onDismiss, offersHotline, secondaryButton, ...alert }: ErrorPopupProps) {
  const hotline = useHotline();
  return (
    <PopupAlert
      {...alert}
      secondaryButton={secondaryButton ?? (offersHotline ? hotline?.button : undefined)}
      onCancel={onDismiss}
    />
  );
}
