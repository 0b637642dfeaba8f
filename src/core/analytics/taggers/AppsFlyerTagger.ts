import type { EventDefinition, EventParameters } from '../EventDefinition';
import type { TaggerBase } from '../Tagger';
import { AppsFlyerClass } from '../vendors/AppsFlyerClass';
import { requireDeclared } from './pickDeclared';

export class AppsFlyerTagger implements TaggerBase {
  readonly taggerName = 'AppsFlyer';

  init(): void {}

  track({ appsflyer }: EventDefinition, given: EventParameters): void {
    if (!appsflyer) return;
    const { eventName, parameters } = appsflyer;
    const describeMissing = (key: string) => `Missing required parameter "${key}" for AppsFlyer event "${eventName}"`;
    AppsFlyerClass.getInstance().trackEvent(eventName, requireDeclared(parameters, given, describeMissing));
  }
}
