import { isRecord } from '#/core/errors/isRecord';
import type { FeatureFlags } from './FeatureFlags';

/** The bank sends flags as free JSON. Whatever does not clearly say "enabled" is off. */
export function readFeatureFlags(json: unknown): FeatureFlags | null {
  if (!isRecord(json)) return null;
  return Object.fromEntries(
    Object.entries(json).map(([name, flag]) => [name, { enabled: isRecord(flag) && flag.enabled === true }]),
  );
}
