export const AllowedPermission = {
  Storage: 'Storage',
  Camera: 'Camera',
  Contacts: 'Contacts',
  Microphone: 'Microphone',
  AdTracking: 'AdTracking',
  Bluetooth: 'Bluetooth',
  Location: 'Location',
} as const;
export type AllowedPermission = (typeof AllowedPermission)[keyof typeof AllowedPermission];

export const PermissionStatus = {
  GRANTED: 'GRANTED',
  /** Not granted so far. The customer may be asked. */
  DENIED: 'DENIED',
  /** Refused for good: only the settings page can change it. */
  BLOCKED: 'BLOCKED',
  UNAVAILABLE: 'UNAVAILABLE',
  LIMITED: 'LIMITED',
} as const;
export type PermissionStatus = (typeof PermissionStatus)[keyof typeof PermissionStatus];

export type SystemPermission = AllowedPermission | 'Notifications';

export type PermissionSource = {
  check(): Promise<PermissionStatus>;
  request(): Promise<PermissionStatus>;
  /** Lets the customer change an answer that the system's settings know nothing of. */
  ask?(): Promise<void>;
};
