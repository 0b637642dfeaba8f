import type { EventArguments, EventDefinition, EventParameters } from './EventDefinition';

export type TaggerBase = {
  readonly taggerName: string;
  init(): void;
  track(definition: EventDefinition, parameters: EventParameters): void;
};

export class IntegratedTagger {
  readonly taggerName = '';
  readonly taggers: TaggerBase[] = [];

  init(): void {}

  registerTagger(tagger: TaggerBase): void {
    this.taggers.push(tagger);
  }

  /** Hands the event to each back end in turn. One that throws keeps it from those after it. */
  track<Definition extends EventDefinition>(definition: Definition, ...[parameters]: EventArguments<Definition>): void {
    for (const tagger of this.taggers) tagger.track(definition, parameters ?? {});
  }
}

export const Tagger = new IntegratedTagger();
