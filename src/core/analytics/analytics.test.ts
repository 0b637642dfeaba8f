import { NavigationService } from '#/core/navigation/NavigationService';
import { setGlobalFeatureFlags } from '#/core/state/appSlice';
import { outbox } from '#/platform/standIns/outbox';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { handleAdTrackingStatus } from './adTracking';
import type { EventDefinition } from './EventDefinition';
import { initAppsFlyer, initMoengage, startAnalytics } from './startAnalytics';
import { Tagger } from './Tagger';
import { useDelayedTrackScreenView } from './useDelayedTrackScreenView';
import { AmplitudeStorage } from './vendors/AmplitudeStorage';
import { AppsFlyerClass } from './vendors/AppsFlyerClass';
import { MoEngageClass } from './vendors/MoEngageClass';

const block = <Key extends string>(key: Key) =>
  ({ eventName: 'opened', parameters: [{ key, description: '', isRequired: true }] }) as const;

const opened: EventDefinition = {
  eventName: 'opened',
  trigger: '',
  description: '',
  adjust: { ...block('id'), eventToken: 'abc123' },
  appsflyer: block('source'),
  moengage: block('id'),
};

const sentEvents = () => outbox.filter(({ action }) => action === 'event');

test('wrappers that are switched off do nothing', () => {
  MoEngageClass.getInstance().setUserUniqueId('ada');
  AppsFlyerClass.resetCustomerIdentification();
  createTestStore().dispatch(initMoengage());
  expect(outbox).toEqual([]);
});

describe('once started', () => {
  const store = createTestStore();
  let sentAtStart: string[];

  beforeAll(async () => {
    const earlierRun = new MoEngageClass();
    earlierRun.logout();
    store.dispatch(setGlobalFeatureFlags({ moengage: { enabled: true } }));
    await store.dispatch(startAnalytics());
    store.dispatch(initMoengage());
    sentAtStart = outbox.filter(({ service }) => service === 'moEngage').map(({ action }) => action);
  });
  beforeEach(() => {
    outbox.length = 0;
  });

  test('a customer who was forgotten in an earlier run is logged out at the start, once', () => {
    expect(sentAtStart).toContain('logout');
    MoEngageClass.getInstance().initializeSDK();
    expect(outbox.map(({ action }) => action)).toEqual(['initialize']);
  });

  test('each vendor gets the event once, with only the parameters that it declares', async () => {
    expect(await store.dispatch(initAppsFlyer())).toBe(false);
    store.dispatch(initMoengage());

    Tagger.track(opened, { id: '7', source: 'menu', balance: 1000 });

    expect(sentEvents().map(({ service, data }) => [service, data])).toEqual([
      ['adjust', { eventToken: 'abc123', partnerParameters: { id: '7' } }],
      ['appsFlyer', { name: 'opened', parameters: { source: 'menu' } }],
      ['moEngage', { name: 'opened', parameters: { id: '7' } }],
    ]);
  });

  test.each([
    [{ source: 'menu' }, 'Missing required parameter for Adjust Event', 0],
    [{ id: '7' }, 'Missing required parameter "source" for AppsFlyer event "opened"', 1],
    [{ id: null, source: 'menu' }, 'Missing required parameter for MoEngage Event opened, params: id', 2],
  ])('%j stops the event with: %s', (parameters, message, reached) => {
    expect(() => Tagger.track(opened, parameters)).toThrow(message);
    expect(sentEvents()).toHaveLength(reached);
  });

  test('a delayed screen view is sent once, however often its condition comes true', async () => {
    const { rerender } = await renderHookWithApp(
      (isReady: boolean) =>
        useDelayedTrackScreenView({ ...opened, adjust: null, moengage: null }, { source: 'menu' }, isReady),
      { initialProps: false },
    );
    expect(sentEvents()).toHaveLength(0);
    for (const isReady of [true, false, true]) await rerender(isReady);
    expect(sentEvents()).toHaveLength(1);
  });
});

test('stored text that is not JSON is logged, and reads as nothing', async () => {
  await AmplitudeStorage.setRaw('queue', '{');
  expect(await AmplitudeStorage.get('queue')).toBeUndefined();
  expect(outbox.at(-1)?.data).toMatchObject({ attributes: { data: { key: 'queue', from: 'AmplitudeStorage.get' } } });
});

test('the ad-tracking page opens once, also for calls that overlap', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigateWithParams');
  await Promise.all([handleAdTrackingStatus(), handleAdTrackingStatus()]);
  await handleAdTrackingStatus();
  expect(navigate.mock.calls).toEqual([['MarketingAdTrackingModal', { navAnimation: 'FROM_BOTTOM' }]]);
});
