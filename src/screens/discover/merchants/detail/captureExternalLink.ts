import { AppError } from '#/core/errors/AppError';
import { Journey, Logger, Squad } from '#/core/log/Logger';

const TOO_MANY_REQUESTS = 429;

const isDead = (status: number) => status > 400 && status < 600 && status !== TOO_MANY_REQUESTS;

/** Tells the editors, through the log, of a merchant's address that no longer answers. It carries no token or cookie. */
export async function captureExternalLink(url: string, merchant: unknown): Promise<void> {
  if (!/^https?:\/\//.test(url)) return;
  // Without an answer the network may be at fault.
  const status = await fetch(url, { credentials: 'omit' }).then(
    (response) => response.status,
    () => undefined,
  );
  if (status === undefined || !isDead(status)) return;
  Logger.error(
    new AppError('ERR_MERCHANT_URL_INVALID'),
    { code: status, merchant },
    { squad: Squad.MARKETING_TECH, journey: Journey.GET_MERCHANT },
  );
}
