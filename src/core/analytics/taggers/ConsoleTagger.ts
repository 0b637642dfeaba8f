import type { TaggerBase } from '../Tagger';

/** Writes nothing: events say too much about a customer for a phone's console. Nothing uses it yet. */
export class ConsoleTagger implements TaggerBase {
  readonly taggerName = 'Console';
  init(): void {}
  track(): void {}
}
