import type { ErrorPopupProps } from '#/core/views/CoreViewsContext';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';

export function ErrorPopup({ onDismiss, ...alert }: ErrorPopupProps) {
  return <PopupAlert {...alert} onCancel={onDismiss} />;
}
