import type { TmxLocation } from '#/platform/deviceRisk/ThreatMetrixService';

type Position = {
  coords: {
    accuracy: number | null;
    altitude?: number | null;
    altitudeAccuracy?: number | null;
    latitude: number;
    longitude: number;
  };
  mocked?: boolean | null;
  timestamp: number;
};

/** Nothing uses it yet. */
export function buildTMXLocation({ coords, mocked, timestamp }: Position): TmxLocation {
  const { accuracy, altitude, altitudeAccuracy, latitude, longitude } = coords;
  return {
    accuracy,
    latitude,
    longitude,
    timestamp,
    ...(altitude ? { altitude } : {}),
    ...(altitudeAccuracy ? { altitudeAccuracy } : {}),
    ...(typeof mocked === 'boolean' ? { mock: mocked } : {}),
  };
}
