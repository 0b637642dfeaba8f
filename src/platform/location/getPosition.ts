import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import type { Position, PositionOptions } from './types';

/** Most phones from the mainland lack Google's services, which find the position for all others on Android. */
async function findWithoutGoogle(timeout: number): Promise<Position> {
  const { Location } = await import('expo-location/next');
  const position = await Location.getPosition({ timeout: timeout / 1000 });
  // When it finds none in time, it gives the last one that it knew.
  if (!position || Date.now() - position.timestamp > timeout) throw new Error('No position was found');
  const { coordinates, horizontalAccuracy: accuracy, timestamp, mocked } = position;
  return { coords: { ...coordinates, accuracy }, timestamp, mocked };
}

export async function getPosition({ enableHighAccuracy, timeout, maximumAge }: PositionOptions): Promise<Position> {
  const { granted } = await requestForegroundPermissionsAsync();
  if (!granted) throw new Error('The location permission was refused');

  const recent = await getLastKnownPositionAsync({ maxAge: maximumAge });
  if (recent) return recent;

  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No position was found in time')), timeout);
    getCurrentPositionAsync({ accuracy: enableHighAccuracy ? Accuracy.High : Accuracy.Balanced })
      .catch(() => findWithoutGoogle(timeout))
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}
