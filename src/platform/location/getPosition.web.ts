import type { Position, PositionOptions } from './types';

export function getPosition(options: PositionOptions): Promise<Position> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(resolve, ({ message }) => reject(new Error(message)), options);
  });
}
