import { ThreatMetrixService } from '#/platform/deviceRisk/ThreatMetrixService';
import { createTestStore } from '#testing/createTestStore';
import { buildTMXLocation } from './buildTMXLocation';
import { getTmxSessionIdByTmxProfiling } from './performTmxProfiling';

it('falls back to the stored session id when a run gives none', async () => {
  const store = createTestStore();
  const answers = [];
  for (const fresh of ['', 'first', '', 'second']) {
    jest.spyOn(ThreatMetrixService, 'checkAppSafety').mockResolvedValueOnce(fresh);
    answers.push(await store.dispatch(getTmxSessionIdByTmxProfiling()));
  }
  expect(answers).toEqual(['', 'first', 'first', 'second']);
});

it('waits ten seconds for a run at the most, so that an order still goes out', async () => {
  jest.useFakeTimers();
  jest.spyOn(ThreatMetrixService, 'checkAppSafety').mockReturnValueOnce(new Promise(() => {}));
  const answer = createTestStore().dispatch(getTmxSessionIdByTmxProfiling());
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await answer).toBe('');
  jest.useRealTimers();
});

it('leaves out an altitude of zero, but not a position that is known to be real', () => {
  const place = { accuracy: 5, latitude: 22.3, longitude: 114.2 };
  const coords = { ...place, altitude: 0, altitudeAccuracy: null };
  expect(buildTMXLocation({ coords, timestamp: 1 })).toStrictEqual({ ...place, timestamp: 1 });
  expect(buildTMXLocation({ coords, timestamp: 1, mocked: false })).toHaveProperty('mock', false);
});
