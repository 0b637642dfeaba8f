export type Position = {
  readonly coords: { readonly latitude: number; readonly longitude: number; readonly accuracy: number | null };
  readonly timestamp: number;
  /** Another app makes the position up. Only Android tells. */
  readonly mocked?: boolean;
};

/** Times are milliseconds. */
export type PositionOptions = { enableHighAccuracy: boolean; timeout: number; maximumAge: number };
