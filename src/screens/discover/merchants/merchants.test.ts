import { Logger } from '#/core/log/Logger';
import { captureExternalLink } from './detail/captureExternalLink';
import { compareOfferTypes } from './list/filterOptions';

test.each([
  ['https://shop.example', 404, 1],
  ['http://shop.example', 500, 1],
  ['https://shop.example', 400, 0],
  ['https://shop.example', 429, 0],
  ['https://shop.example', undefined, 0],
  ['mailto:shop@shop.example', 404, 0],
  ['', 404, 0],
])('a link to "%s" that answers %s is reported %i times', async (url, status, reports) => {
  const report = jest.spyOn(Logger, 'error').mockClear().mockImplementation();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => (status ? new Response(null, { status }) : Promise.reject(new Error('offline'))));
  await captureExternalLink(url, 'oak');
  expect(report).toHaveBeenCalledTimes(reports);
  if (reports) expect(report.mock.lastCall?.[1]).toEqual({ code: status, merchant: 'oak' });
});

test('offer types with an order come first, and 0 is none', () => {
  const type = (label: string, order?: number) => ({ key: label, value: label, label, order });
  const sorted = [type('b'), type('two', 2), type('a', 0), type('one', 1)].sort(compareOfferTypes);
  expect(sorted.map(({ label }) => label)).toEqual(['one', 'two', 'a', 'b']);
});
