import { uuid } from '#/platform/crypto/random';

/** The bank carries out one request id once, however often it is sent. */
export const generateRequestId = (): string => uuid();
