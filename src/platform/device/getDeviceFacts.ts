import { nativeBuildVersion } from 'expo-application';
import { modelName, osVersion } from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

export type DeviceFacts = {
  readonly deviceOs: string;
  readonly deviceSystemVersion: string;
  readonly deviceModel: string;
  /** The language that the phone is set to, such as "zh-Hant-HK". */
  readonly deviceLocalization: string;
  /** "web" in the browser, whose builds have no number. */
  readonly buildNumber: string;
};

export function getDeviceFacts(): DeviceFacts {
  return {
    deviceOs: Platform.OS,
    deviceSystemVersion: osVersion ?? '',
    deviceModel: modelName ?? '',
    deviceLocalization: getLocales()[0]?.languageTag ?? '',
    buildNumber: nativeBuildVersion ?? '',
  };
}
