import { Journey, Logger, Squad } from '#/core/log/Logger';

export const logPushFailure = (error: unknown, debugMessage?: string) =>
  Logger.error(error, { debugMessage }, { squad: Squad.APS, journey: Journey.PUSH_HANDLER });
