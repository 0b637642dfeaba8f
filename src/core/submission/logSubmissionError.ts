import { Journey, Logger, Squad } from '#/core/log/Logger';

export function logSubmissionError(error: unknown): undefined {
  Logger.warn(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED });
}
