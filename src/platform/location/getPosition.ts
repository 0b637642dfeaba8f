import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import type { Position, PositionOptions } from './types';

export async function getPosition({ enableHighAccuracy, timeout, maximumAge }: PositionOptions): Promise<Position> {
  const { granted } = await requestForegroundPermissionsAsync();
  if (!granted) throw new Error('The location permission was refused');

  const recent = await getLastKnownPositionAsync({ maxAge: maximumAge });
  if (recent) return recent;

  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No position was found in time')), timeout);
    getCurrentPositionAsync({ accuracy: enableHighAccuracy ? Accuracy.High : Accuracy.Balanced })
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}
