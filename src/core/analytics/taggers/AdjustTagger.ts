import type { EventDefinition, EventParameters } from '../EventDefinition';
import type { TaggerBase } from '../Tagger';
import { AdjustInstance } from '../vendors/AdjustInstance';
import { requireDeclared } from './pickDeclared';

export class AdjustTagger implements TaggerBase {
  readonly taggerName = 'Adjust';

  init(): void {}

  track({ adjust }: EventDefinition, given: EventParameters): void {
    if (!adjust) return;
    const parameters = requireDeclared(adjust.parameters, given, () => 'Missing required parameter for Adjust Event');
    AdjustInstance.trackEvent(adjust.eventToken, parameters);
  }
}
