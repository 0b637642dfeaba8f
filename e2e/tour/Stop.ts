import type { CastName } from '../../bank/customer/cast.ts';
import type { Bank } from '../../bank/frame/bank.ts';
import type { PracticeClient } from '../../bank/practice/client.ts';

/** A control: by the key of its text, by a pattern that fits its name in both languages, or by its test id. */
type Target<Key> = Key | RegExp | { testID: string };

export type Step<Key = string> = { press: Target<Key> } | { fill: Target<Key>; with: string } | { see: Target<Key> };

export interface Setting {
  bank: Bank;
  practice: PracticeClient;
  /** Where the bank answers. */
  url: string;
  customer: CastName;
  customerId: string;
}

export interface StopOptions<Route = string, Key = string> {
  /** Tells apart two stops on one screen. */
  name?: string;
  /** Ada, unless it says otherwise. */
  customer?: CastName;
  /**
   * Where the app stands before the route is opened: the home screen, unless it says otherwise. "application" makes
   * the customer an applicant who has answered every question and not yet submitted.
   */
  from?: 'login' | 'welcome' | 'application';
  /** The flow whose stack holds the route. */
  within?: Route;
  /** It shares no phone, since another stop would use up what it needs: a balance, or the note of a first visit. */
  isAlone?: true;
  /** A flag changes it, so it is walked again with the flags turned around, beside the newer and the older screens. */
  isFlagged?: true;
  /** Runs before the app starts. */
  prepare?(setting: Setting): unknown;
  /** What the customer does after the route has opened. */
  steps?: Step<Key>[];
  /** The route that shows in the end, where it is another. It then counts as toured. */
  reaches?: Route;
}

export interface Stop extends StopOptions {
  route: string;
  params?: object | ((setting: Setting) => object);
}
