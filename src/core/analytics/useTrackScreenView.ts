import type { EventArguments, EventDefinition } from './EventDefinition';
import { useDelayedTrackScreenView } from './useDelayedTrackScreenView';

/** Sends the event once, when the screen mounts. */
export function useTrackScreenView<Definition extends EventDefinition>(
  definition: Definition,
  ...[parameters]: EventArguments<Definition>
): void {
  useDelayedTrackScreenView<EventDefinition>(definition, parameters ?? {}, true);
}
