import { type ComponentType, createContext } from 'react';
import type { AllowedPermission } from '#/platform/permissions/types';

export type AlertButton = { label: string; onPress: () => void };

export type ErrorPopupProps = {
  isVisible: boolean;
  title: string;
  description: string;
  primaryButton: AlertButton;
  secondaryButton?: AlertButton;
  /** Adds a button that dials the bank, unless there is another second one. */
  offersHotline?: boolean;
  onDismiss: () => void;
};

export type PermissionRequestModalProps = {
  isVisible: boolean;
  permission: AllowedPermission;
  /** The system no longer asks, and only its settings can allow it. */
  isBlocked: boolean;
  onAllow: () => void;
  onRefuse: () => void;
};

export type CoreViews = {
  ErrorPopup: ComponentType<ErrorPopupProps>;
  PermissionRequestModal: ComponentType<PermissionRequestModalProps>;
};

/** What this layer's hooks show. The root hands it in, since the kit lies above. */
export const CoreViewsContext = createContext<CoreViews>({
  ErrorPopup: () => null,
  PermissionRequestModal: () => null,
});
