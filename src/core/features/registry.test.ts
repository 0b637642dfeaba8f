import type { Feature } from './feature';
import { findInFeatures, getFeatures, loadFeatures, registerFeatures } from './registry';

const login: Feature = { name: 'login' };
const cards: Feature = { name: 'cards' };
const findNamed = (name: string) => findInFeatures((feature) => (feature.name === name ? feature : undefined));

test('the rest of the features is fetched once, and only for something that the first lack', async () => {
  const loadRest = jest.fn(async () => [cards]);
  registerFeatures([login], loadRest);

  expect(await findNamed('login')).toBe(login);
  expect(loadRest).not.toHaveBeenCalled();

  expect(await Promise.all([findNamed('cards'), findNamed('none')])).toEqual([cards, undefined]);
  await loadFeatures();
  expect(loadRest).toHaveBeenCalledTimes(1);
});

test('a lost connection does not keep the features away for good', async () => {
  registerFeatures([login], jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue([cards]));

  await expect(loadFeatures()).rejects.toThrow('offline');
  await loadFeatures();
  expect(getFeatures()).toEqual([login, cards]);
});
