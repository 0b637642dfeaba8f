import { Journey, Logger, Squad } from '#/core/log/Logger';

export const logStartUpFailure = (error: unknown): void =>
  Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.APP_INIT });
