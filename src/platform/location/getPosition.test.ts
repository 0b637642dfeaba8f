import { getPosition } from './getPosition';

const MINUTE = 60_000;
const mockFix = {
  coordinates: { latitude: 22.3, longitude: 114.17 },
  horizontalAccuracy: 20,
  mocked: false,
  timestamp: 0,
};

jest.mock('expo-location', () => ({
  Accuracy: {},
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: () =>
    Promise.reject(new Error('API: LocationServices.API is not available on this device.')),
}));
jest.mock('expo-location/next', () => ({ Location: { getPosition: async () => mockFix } }));

test.each([
  { minutes: 0, isFound: true },
  { minutes: 61, isFound: false },
])(
  'without Google’s services, a phone’s position that is $minutes minutes old counts: $isFound',
  async ({ minutes, isFound }) => {
    mockFix.timestamp = Date.now() - minutes * MINUTE;
    const position = getPosition({ enableHighAccuracy: false, timeout: MINUTE, maximumAge: MINUTE });
    if (isFound) await expect(position).resolves.toMatchObject({ coords: mockFix.coordinates, mocked: false });
    else await expect(position).rejects.toThrow('No position');
  },
);
