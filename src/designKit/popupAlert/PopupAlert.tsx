import type { ReactNode } from 'react';
import { CenterCardModal, type CenterCardModalProps } from '#/designKit/modal/CenterCardModal';

type PopupAlertProps = Omit<CenterCardModalProps, 'image' | 'isDisabled' | 'onDismiss'> & {
  aboveComponent?: ReactNode;
  centerComponent?: ReactNode;
  /** The backdrop, the back button or Escape. Without it only a button closes the alert. */
  onCancel?: () => void;
  /** The primary action is running: its button says so, and nothing else can be pressed. */
  isLoading?: boolean;
};

export function PopupAlert({
  aboveComponent,
  centerComponent,
  primaryButton,
  secondaryButton,
  onCancel,
  isLoading = false,
  children,
  ...card
}: PopupAlertProps) {
  return (
    <CenterCardModal
      {...card}
      isDisabled={isLoading}
      onDismiss={onCancel}
      image={aboveComponent}
      primaryButton={primaryButton && { ...primaryButton, isLoading: isLoading || primaryButton.isLoading }}
      secondaryButton={
        secondaryButton && { type: 'tertiary', ...secondaryButton, isDisabled: isLoading || secondaryButton.isDisabled }
      }
    >
      {centerComponent && children ? (
        <>
          {centerComponent}
          {children}
        </>
      ) : (
        (centerComponent ?? children)
      )}
    </CenterCardModal>
  );
}
