import type { Feature } from './feature';

let registered: readonly Feature[] = [];

export function registerFeatures(features: readonly Feature[]) {
  registered = features;
}

export function getFeatures(): readonly Feature[] {
  return registered;
}
