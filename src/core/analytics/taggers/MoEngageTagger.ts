import { APP_ENV } from '#/core/config/config';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { EventDefinition, EventParameters } from '../EventDefinition';
import type { TaggerBase } from '../Tagger';
import { MoEngageClass } from '../vendors/MoEngageClass';
import { pickDeclared } from './pickDeclared';

export class MoEngageTagger implements TaggerBase {
  readonly taggerName = 'MoEngage';

  init(): void {}

  track({ moengage }: EventDefinition, given: EventParameters): void {
    if (!moengage) return;
    const { eventName, parameters } = moengage;
    const missing = parameters.filter(({ key, isRequired }) => isRequired && (given[key] ?? null) === null);
    if (missing.length === 0) {
      MoEngageClass.getInstance().trackEvent(eventName, pickDeclared(parameters, given));
      return;
    }

    const keys = missing.map(({ key }) => key).join(', ');
    const message = `Missing required parameter for MoEngage Event ${eventName}, params: ${keys}`;
    if (APP_ENV !== 'prod') throw new Error(message);
    Logger.error(message, {}, { squad: Squad.MARKETING_TECH, journey: Journey.SHARED });
  }
}
