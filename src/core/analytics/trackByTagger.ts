import type { EventArguments, EventDefinition } from './EventDefinition';
import { Tagger } from './Tagger';

/** Wraps a press handler, so that it first sends the event. */
export const trackByTagger =
  <Definition extends EventDefinition>(definition: Definition, ...parameters: EventArguments<Definition>) =>
  <Result>(handler: () => Result) =>
  (): Result => {
    Tagger.track(definition, ...parameters);
    return handler();
  };
