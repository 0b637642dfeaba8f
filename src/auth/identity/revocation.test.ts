import { Logger } from '#/core/log/Logger';
import { toBase64Url, utf8ToBytes } from '#/platform/crypto/encoding';
import { httpClient } from '#/platform/http/httpClient';
import { setConfig } from '#testing/localBank';
import { revokeTokens } from './revocation';

const tokenFor = (name: string, secondsLeft: number) =>
  `${name}.${toBase64Url(utf8ToBytes(JSON.stringify({ exp: Date.now() / 1000 + secondsLeft })))}.signature`;

afterEach(() => jest.restoreAllMocks());

it.each([
  { enableKeycloak: false, access: 5, refresh: 3600, status: 200, sent: ['refresh'] },
  { enableKeycloak: false, access: 300, refresh: -1, status: 200, sent: ['access'] },
  { enableKeycloak: true, access: 300, refresh: -1, status: 200, sent: [] },
  { enableKeycloak: true, access: 300, refresh: 3600, status: 204, sent: ['access'] },
])(
  'revokes what is worth it, and only logs a failure: %j',
  async ({ enableKeycloak, access, refresh, status, sent }) => {
    setConfig({ enableKeycloak });
    const post = jest.spyOn(httpClient, 'post').mockResolvedValue({ status, url: '', text: '' });
    const log = jest.spyOn(Logger, 'error').mockImplementation();

    await revokeTokens(tokenFor('access', access), tokenFor('refresh', refresh), 'Failed');

    expect(post.mock.calls.map(([, form]) => /token=(\w+)/.exec(String(form))?.[1])).toEqual(sent);
    expect(log).toHaveBeenCalledTimes(status === 200 ? 0 : 1);
  },
);
