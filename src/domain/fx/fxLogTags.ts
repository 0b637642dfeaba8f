import { Journey, Squad } from '#/core/log/Logger';

export const FX_LOG_TAGS = { squad: Squad.FX_AND_DEPOSITS, journey: Journey.CURRENCY_EXCHANGE };
