import type { TaggerBase } from '../Tagger';

/** Writes nothing: events say too much about a customer for a phone's console. Not in use; its name is fixed. */
export class ConsoleTagger implements TaggerBase {
  readonly taggerName = 'Console';
  init(): void {}
  track(): void {}
}
