import { firebaseAnalytics } from '#/platform/analytics/firebaseAnalytics';
import type { EventDefinition, EventParameters } from '../EventDefinition';
import type { TaggerBase } from '../Tagger';
import { requireDeclared } from './pickDeclared';

export class FirebaseTagger implements TaggerBase {
  readonly taggerName = 'Firebase Analytics';

  constructor() {
    this.init();
  }

  init(): void {
    firebaseAnalytics.setAnalyticsCollectionEnabled(true);
  }

  track({ firebase }: EventDefinition, given: EventParameters): void {
    if (!firebase) return;
    const parameters = requireDeclared(
      firebase.parameters,
      given,
      () => 'Missing required parameter for Firebase Event',
    );
    firebaseAnalytics.logEvent(firebase.eventName, parameters);
  }
}
