import { Camera } from 'expo-camera';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
// biome-ignore lint/correctness/useReactNativePlatformComponents: only reached on Android
import { Linking, type Permission, PermissionsAndroid, Platform } from 'react-native';
import { IS_ANDROID, IS_IOS } from '#/platform/device/operatingSystem';
import { fixedSource } from './standInSources';
import { type PermissionSource, PermissionStatus, type SystemPermission } from './types';

type Answer = { granted: boolean; canAskAgain: boolean };

function statusOf({ granted, canAskAgain }: Answer): PermissionStatus {
  if (granted) return PermissionStatus.GRANTED;
  return canAskAgain ? PermissionStatus.DENIED : PermissionStatus.BLOCKED;
}

const moduleSource = (check: () => Promise<Answer>, request: () => Promise<Answer>): PermissionSource => ({
  check: async () => statusOf(await check()),
  request: async () => statusOf(await request()),
});

const androidSource = (permission: Permission) =>
  moduleSource(
    async () => ({ granted: await PermissionsAndroid.check(permission), canAskAgain: true }),
    async () => {
      const result = await PermissionsAndroid.request(permission);
      return { granted: result === 'granted', canAskAgain: result !== 'never_ask_again' };
    },
  );

const apiLevel = Number(Platform.Version);
const granted = fixedSource(PermissionStatus.GRANTED);

export const sources: Record<SystemPermission, PermissionSource> = {
  Camera: moduleSource(Camera.getCameraPermissionsAsync, Camera.requestCameraPermissionsAsync),
  Microphone: moduleSource(Camera.getMicrophonePermissionsAsync, Camera.requestMicrophonePermissionsAsync),
  Contacts: moduleSource(
    async () => (await import('expo-contacts')).getPermissionsAsync(),
    async () => (await import('expo-contacts')).requestPermissionsAsync(),
  ),
  Location: moduleSource(
    async () => (await import('expo-location')).getForegroundPermissionsAsync(),
    async () => (await import('expo-location')).requestForegroundPermissionsAsync(),
  ),
  Notifications: moduleSource(getPermissionsAsync, requestPermissionsAsync),
  // From Android 10 on an app writes its files without asking; before Android 12 it uses a headset without asking.
  Storage: IS_ANDROID && apiLevel < 29 ? androidSource('android.permission.WRITE_EXTERNAL_STORAGE') : granted,
  Bluetooth: IS_ANDROID && apiLevel >= 31 ? androidSource('android.permission.BLUETOOTH_CONNECT') : granted,
  AdTracking: IS_IOS
    ? moduleSource(
        async () => (await import('expo-tracking-transparency')).getTrackingPermissionsAsync(),
        async () => (await import('expo-tracking-transparency')).requestTrackingPermissionsAsync(),
      )
    : fixedSource(PermissionStatus.UNAVAILABLE),
};

export const openSettings = (): Promise<void> => Linking.openSettings();
