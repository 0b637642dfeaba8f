import { animations } from '#/assets/animations/animations';
import rewards from '#/assets/animations/rewards.json';
import { readLottieDocument } from './readLottieDocument';

const picture = { id: 'image_0', w: 8, h: 8, e: 1, u: '', p: 'data:image/png;base64,iVBORw0KGgo=' };
const [layer] = rewards.layers;

it('plays all of the app’s own', async () => {
  for (const [name, load] of Object.entries(animations)) {
    const document = readLottieDocument((await load()).default);
    expect([name, document]).toEqual([name, expect.anything()]);
    // A colour or place that could not be worked out: phones refuse the whole document.
    expect([name, JSON.stringify(document).includes('null')]).toEqual([name, false]);
  }
});

it.each<[string, unknown]>([
  ['no animation at all', { error: 'Not found' }],
  ['no layers', { ...rewards, layers: undefined }],
  ['an end before its start', { ...rewards, op: -1 }],
  ['a layer that lies nowhere', { ...rewards, layers: [{ ...layer, ks: undefined }] }],
  ['a formula', { ...rewards, layers: [{ ...layer, ks: { ...layer?.ks, r: { a: 0, k: 0, x: 'time * 90' } } }] }],
  ['a picture from elsewhere', { ...rewards, assets: [{ ...picture, e: 0, p: 'https://example.com/seen.png' }] }],
  ['a drawing that may run code', { ...rewards, assets: [{ ...picture, p: 'data:image/svg+xml;base64,PHN2Zz4=' }] }],
  ['a font from elsewhere', { ...rewards, fonts: { list: [{ fName: 'A', fPath: 'https://example.com/a.css' }] } }],
  ['a part that comes later', { ...rewards, segments: [{ time: 1 }] }],
  [
    'a composition that contains itself',
    {
      ...rewards,
      layers: [{ ...layer, ty: 0, refId: 'a' }],
      assets: [{ id: 'a', layers: [{ ...layer, ty: 0, refId: 'a' }] }],
    },
  ],
])('refuses %s', (_, value) => {
  expect(readLottieDocument({ ...rewards, assets: [picture] })).toBeDefined();
  expect(readLottieDocument(value)).toBeUndefined();
});
