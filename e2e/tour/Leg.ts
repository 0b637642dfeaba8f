import type { CastName } from '../../bank/customer/cast.ts';

// The tour as plain data, which the browser and the phones walk alike.

/** Of several patterns, the first that fits anything counts. */
export type Locate = { patterns: string[] } | { testID: string };

export type Action = { kind: 'press' | 'see'; target: Locate } | { kind: 'fill'; target: Locate; text: string };

export interface Visit {
  table: string;
  name: string;
  route: string;
  params?: object;
  actions: Action[];
  reaches: string;
}

/** Stops that are visited with one start of the app. */
export interface Leg {
  title: string;
  customer: CastName;
  from: 'home' | 'login' | 'welcome' | 'application';
  /** All that its stops open or reach. */
  routes: string[];
}
