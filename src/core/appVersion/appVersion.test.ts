import { setConfig } from '#testing/localBank';
import { findNextId } from './findNextId';
import { isIpAddress } from './getDeviceIpAddress';
import {
  checkAppVersionCompatible,
  checkVersionCompatibilityWithVersionInfo,
  showMaintenanceScreenCheck,
} from './versionRules';

beforeEach(() => setConfig({ appVersion: '3.9.0', skipVersionCheck: false }));

test.each([
  [{ min: '3.0.0', latest: '4.1.0' }, false, false],
  [{ min: '3.0.0', latest: '3.12.0' }, false, true],
  [{ min: '3.10.0' }, false, false],
  [{ min: '', latest: '' }, false, true],
  [{ min: '3.1O.0', latest: 'v4,0' }, false, true],
  [{ min: '9.0.O', latest: '4.1.O' }, false, false],
  [{ min: '9.0.0' }, true, true],
])('3.9.0 against %j, check skipped %s: %s', (versions, skipVersionCheck, isCompatible) => {
  setConfig({ skipVersionCheck });
  expect(checkAppVersionCompatible(versions)).toBe(isCompatible);
});

test.each([
  [{ iOsMaximumVersion: '', androidMaximumVersion: '3.0.0' }, true],
  [{ iOsMaximumVersion: '3.9.0', iOsMinimumVersion: '3.9.0' }, true],
  [{ iOsMaximumVersion: '3.8.9' }, false],
  [{ iOsMaximumVersion: '3.8.O' }, true],
])('an iPhone may show an entry with %j: %s', (bounds, isShown) => {
  expect(checkVersionCompatibilityWithVersionInfo(bounds)).toBe(isShown);
});

test.each([
  [[], [], true],
  [['3.9.0'], ['3.9.0'], false],
  [[], ['3.8.0'], false],
  [['3.8.0'], ['3.9.0'], true],
])(
  'maintenance that spares %j and is meant for %j stops 3.9.0: %s',
  (whitelistVersions, blacklistVersions, isShown) => {
    const rule = { appVersion: '3.9.0', showMaintenanceScreen: true, whitelistVersions, blacklistVersions };
    expect(showMaintenanceScreenCheck(rule)).toBe(isShown);
  },
);

test.each([
  ['', 'A', false],
  ['A', 'A', false],
  ['AA', 'B', false],
  ['AxAB', 'A', false],
  ['AABA', 'A', true],
])('after "%s" comes %s, starting over: %s', (history, id, resetHistory) => {
  const spec = [
    { id: 'A', maxDisplayTimes: 3, timesBeforeRotate: 2 },
    { id: 'B', maxDisplayTimes: 1, timesBeforeRotate: 1 },
  ];
  expect(findNextId(spec, [...history])).toEqual({ id, resetHistory });
});

test.each([
  ['203.0.113.7', true],
  ['::1', true],
  ['::ffff:203.0.113.7', true],
  ['2001:db8:0:0:0:0:0:1', true],
  ['', false],
  ['256.0.0.1', false],
  ['2001:db8::1::2', false],
  ['<html>', false],
])('"%s" is an IP address: %s', (text, isAddress) => expect(isIpAddress(text)).toBe(isAddress));
