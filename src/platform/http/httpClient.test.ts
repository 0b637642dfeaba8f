import { httpClient, REQUEST_TIMEOUT_MS } from './httpClient';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('sends a cookie back only to its origin and path, and only while it lives', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch');
  async function visit(url: string, setCookie?: string) {
    fetch.mockResolvedValueOnce(new Response('', { headers: setCookie ? { 'set-cookie': setCookie } : {} }));
    await httpClient.get(url, {});
    return new Headers(fetch.mock.lastCall?.[1]?.headers).get('cookie');
  }

  await visit(
    'https://id.example/realm/auth',
    'a=1==; Expires=Wed, 21 Oct 2099 07:28:00 GMT; Path=/realm, b=2; Path=/',
  );
  expect(await visit('https://id.example/realm/step')).toBe('a=1==; b=2');
  expect(await visit('https://other.example/realm/step')).toBeNull();
  expect(await visit('https://id.example/realms', 'b=; Max-Age=0; Path=/')).toBe('b=2');
  expect(await visit('https://id.example/realm')).toBe('a=1==');
});

it('gives up on a server that never answers', async () => {
  jest.useFakeTimers();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      (_, request) =>
        new Promise((_, reject) => request?.signal?.addEventListener('abort', () => reject(new Error('Aborted')))),
    );
  const request = httpClient.post('https://id.example/', '', {});
  jest.advanceTimersByTime(REQUEST_TIMEOUT_MS);
  await expect(request).rejects.toThrow('Aborted');
});
