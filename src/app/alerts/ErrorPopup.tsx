/*
 * Adapts the kit's popup to the app's error alerts, adding the hotline as a second way on. A
 * secondary button from the caller comes first, and without a hotline the popup simply has none.
 */
import { useHotline } from '#/core/device/useHotline';
import type { ErrorPopupProps } from '#/core/views/CoreViewsContext';
import type { CenterCardModalProps } from '#/designKit/modal/CenterCardModal';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';

type Props = ErrorPopupProps & Pick<CenterCardModalProps, 'afterDismiss' | 'opensByItself' | 'isUninterrupted'>;

export function ErrorPopup({ onDismiss, offersHotline, secondaryButton, ...alert }: Props) {
  const hotline = useHotline();
  return (
    <PopupAlert
      {...alert}
      secondaryButton={secondaryButton ?? (offersHotline ? hotline?.button : undefined)}
      onCancel={onDismiss}
    />
  );
}
