import { Platform } from 'react-native';

export const IS_ANDROID = Platform.OS === 'android';
export const IS_IOS = Platform.OS === 'ios';

export const OSTypes = { Ios: 'ios', Android: 'android' } as const;
export type OSTypes = (typeof OSTypes)[keyof typeof OSTypes];
