/*
 * Reads the device's position and hands a failure back as a value, so callers need no `try`.
 * `getGeolocation` works outside components; the hook calls it on demand and keeps the last result
 * for rendering.
 */
import { useState } from 'react';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { getPosition } from '#/platform/location/getPosition';
import type { Position } from '#/platform/location/types';

type GeolocationResult = { position?: Position; error?: unknown };

/** Reads the position once. Never rejects. */
export async function getGeolocation(): Promise<GeolocationResult> {
  try {
    // A position up to a minute old is accepted, and a new one may take as long.
    return { position: await getPosition({ enableHighAccuracy: false, timeout: 60_000, maximumAge: 60_000 }) };
  } catch (error) {
    const debugMessage = 'Failed to fetch position from useGeolocation hook';
    Logger.error(error, { debugMessage }, { squad: Squad.FEAS, journey: Journey.SHARED });
    return { error };
  }
}

export function useGeolocation() {
  const [{ position, error }, setResult] = useState<GeolocationResult>({});

  async function getCurrentPosition(): Promise<GeolocationResult> {
    const result = await getGeolocation();
    // Replaces the whole result, so a success clears the former error and a failure clears the
    // former position.
    setResult(result);
    // Also returned, because the caller's `position` stays the old one until the next render.
    return result;
  }

  return { getCurrentPosition, position, error };
}
