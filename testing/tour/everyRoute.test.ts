import { features } from '#/app/features';
import { startFeatures } from '#/app/startFeatures';
import { listLegs } from './tourBank';

test('every route stands in a table of the tour', () => {
  const toured = new Set(listLegs().flatMap(({ routes }) => routes));
  const registered = [...startFeatures, ...features].flatMap(({ routes = {} }) => Object.keys(routes));

  expect(registered.filter((route) => !toured.has(route))).toEqual([]);
}, 120_000);
