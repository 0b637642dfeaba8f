import { useEffect, useRef } from 'react';
import type { EventDefinition, ParametersOf } from './EventDefinition';
import { Tagger } from './Tagger';

/** Sends the event once, the first time that `condition` holds. */
export function useDelayedTrackScreenView<Definition extends EventDefinition>(
  definition: Definition,
  parameters: ParametersOf<Definition>,
  condition: boolean,
): void {
  const wasSent = useRef(false);

  useEffect(() => {
    if (!condition || wasSent.current) return;
    wasSent.current = true;
    Tagger.track<EventDefinition>(definition, parameters);
  }, [definition, parameters, condition]);
}
