import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { createTestStore } from '#testing/createTestStore';
import { shareWork } from './shareWork';

test('callers share what is under way, but not with the customer before them', async () => {
  const store = createTestStore();
  const work = shareWork();
  const start = jest.fn(() => new Promise<void>(() => {}));
  void store.dispatch(work(start));
  void store.dispatch(work(start));
  expect(start).toHaveBeenCalledTimes(1);

  await store.dispatch(logoutCustomer());
  void store.dispatch(work(start));
  expect(start).toHaveBeenCalledTimes(2);
});
