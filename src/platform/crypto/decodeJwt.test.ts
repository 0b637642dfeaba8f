import { decodeJwt } from './decodeJwt';
import { toBase64Url, utf8ToBytes } from './encoding';

const tokenOf = (payload: Uint8Array) => `header.${toBase64Url(payload)}.signature`;

afterEach(() => jest.restoreAllMocks());

test('reads claims in any script, on an engine without a TextDecoder', () => {
  jest.spyOn(globalThis, 'TextDecoder').mockImplementation(() => {
    throw new ReferenceError('TextDecoder is not defined');
  });
  const claims = { name: '陳𨋢 Zoë', note: '100%25\n' };
  expect(decodeJwt(tokenOf(utf8ToBytes(JSON.stringify(claims, null, '\t'))))).toEqual(claims);
});

test.each([
  ['no payload', 'token'],
  ['a payload that is not UTF-8', tokenOf(Uint8Array.of(0xff, 0xfe))],
  ['a payload that is not an object', tokenOf(utf8ToBytes('7'))],
])('a token with %s has no claims', (_, token) => {
  expect(decodeJwt(token)).toBeNull();
});
