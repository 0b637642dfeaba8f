import { uuid } from '#/platform/crypto/random';
import { chooseModule } from '#/platform/standIns/chooseModule';

export type TmxLocation = {
  accuracy: number | null;
  latitude: number;
  longitude: number;
  timestamp: number;
  altitude?: number;
  altitudeAccuracy?: number;
  mock?: boolean;
};

export type ProfilingOptions = { location?: TmxLocation };

export interface RNThreatMetrix {
  /** The id under which the bank finds its assessment of this device; empty when the run gave none. */
  checkAppSafety(options: ProfilingOptions): Promise<string>;
}

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    deviceRisk: RNThreatMetrix;
  }
}

/** The local bank scores no risk, so a run is no more than its id. */
const createStandIn = (): RNThreatMetrix => ({ checkAppSafety: async () => uuid() });

export const ThreatMetrixService: RNThreatMetrix = {
  checkAppSafety: (options) => chooseModule('deviceRisk', createStandIn).checkAppSafety(options),
};
