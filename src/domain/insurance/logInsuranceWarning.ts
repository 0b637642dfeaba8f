/*
 * Logs an error as a warning, tagged with the insurance squad and journey.
 */
import { Journey, Logger, Squad } from '#/core/log/Logger';

export const logInsuranceWarning = (error: unknown) =>
  Logger.warn(error, {}, { squad: Squad.INSURANCE, journey: Journey.INSURANCE });
