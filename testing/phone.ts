// What stands in for the phone's own modules under Jest. Each test file gets a new phone.

declare global {
  var nodeNetwork: { fetch: typeof fetch };
}

Object.defineProperties(
  globalThis,
  Object.fromEntries(
    Object.entries(nodeNetwork).map(([name, value]) => [name, { value, writable: true, configurable: true }]),
  ),
);

jest.mock('expo/fetch', () => ({ fetch: (...request: Parameters<typeof fetch>) => globalThis.fetch(...request) }));

// Pictures are measured by a promise: of two numbers on iOS, of a record on Android.
const mockImageLoader = {
  __esModule: true,
  default: {
    getSize: async () => Object.assign([320, 240], { width: 320, height: 240 }),
    prefetchImage: async () => true,
    queryCache: async () => ({}),
  },
};
jest.mock('react-native/Libraries/Image/NativeImageLoaderIOS', () => mockImageLoader);
jest.mock('react-native/Libraries/Image/NativeImageLoaderAndroid', () => mockImageLoader);

jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), useFonts: () => [true, null] }));

jest.mock('expo-alternate-app-icons', () => ({
  supportsAlternateIcons: true,
  getAppIconName: () => null,
  setAlternateAppIcon: async (name: string | null) => name,
}));

jest.mock('expo-store-review', () => ({ hasAction: async () => true, requestReview: async () => {} }));

jest.mock('expo-crypto', () => {
  const { webcrypto, randomUUID } = jest.requireActual<typeof import('node:crypto')>('node:crypto');
  return { getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => webcrypto.getRandomValues(bytes), randomUUID };
});

jest.mock('expo-notifications', () => {
  const granted = async () => ({ granted: true, canAskAgain: true });
  return {
    getPermissionsAsync: granted,
    requestPermissionsAsync: granted,
    cancelScheduledNotificationAsync: async () => {},
    scheduleNotificationAsync: async () => '',
    setNotificationChannelAsync: async () => null,
    setNotificationHandler() {},
    AndroidImportance: { DEFAULT: 5, HIGH: 6 },
    SchedulableTriggerInputTypes: { DATE: 'date' },
    addNotificationReceivedListener: () => ({ remove() {} }),
    getLastNotificationResponse: () => null,
    addNotificationResponseReceivedListener: () => ({ remove() {} }),
  };
});

jest.mock('expo-location', () => {
  const granted = async () => ({ granted: true, canAskAgain: true });
  return {
    getForegroundPermissionsAsync: granted,
    requestForegroundPermissionsAsync: granted,
    getLastKnownPositionAsync: async () => ({ coords: { latitude: 22.28, longitude: 114.16 } }),
  };
});

jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => values.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void values.set(key, value),
    deleteItemAsync: async (key: string) => void values.delete(key),
  };
});

jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2 },
  SecurityLevel: { NONE: 0, SECRET: 1, BIOMETRIC_WEAK: 2, BIOMETRIC_STRONG: 3 },
  getEnrolledLevelAsync: jest.fn(async () => 3),
  supportedAuthenticationTypesAsync: jest.fn(async () => [1]),
  authenticateAsync: jest.fn(async () => ({ success: true })),
}));

jest.mock('#/platform/storage/fastStore', () => ({
  createFastStore() {
    const values = new Map<string, string>();
    return {
      get: (key: string) => values.get(key) ?? null,
      set: (key: string, value: string) => values.set(key, value),
      remove: (key: string) => values.delete(key),
      clear: () => values.clear(),
    };
  },
}));

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

export {};

jest.mock('react-native-pdf-renderer', () => ({ __esModule: true, default: 'PdfRendererView' }));

jest.mock('expo-contacts', () => {
  const granted = async () => ({ granted: true, canAskAgain: true });
  return {
    getPermissionsAsync: granted,
    requestPermissionsAsync: granted,
    ContactField: {},
    Contact: { getAllDetails: async () => [{ givenName: 'Ben', phones: [{ number: '5550 0102' }], emails: [] }] },
  };
});

jest.mock('expo-tracking-transparency', () => {
  const answer = async () => ({ granted: false, canAskAgain: true });
  return { getTrackingPermissionsAsync: answer, requestTrackingPermissionsAsync: answer };
});

jest.mock('expo-camera', () => {
  const answer = async () => ({ granted: true, canAskAgain: true });
  const camera = jest.requireActual('expo-camera');
  const Camera = {
    ...camera.Camera,
    getCameraPermissionsAsync: answer,
    requestCameraPermissionsAsync: answer,
    getMicrophonePermissionsAsync: answer,
    requestMicrophonePermissionsAsync: answer,
  };
  return { ...camera, Camera };
});

jest.mock('expo-speech', () => ({ speak: () => {}, stop: async () => {} }));

jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));
