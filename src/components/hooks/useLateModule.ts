import { useEffect, useState } from 'react';
import { defer, retry, tap } from 'rxjs';
import { Journey, Logger, Squad } from '#/core/log/Logger';

const RETRY_PAUSE = 3000;

const logFailure = (error: unknown) => Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED });

/** Loads code once it is wanted and keeps it. It keeps trying, so that one lost connection does not cost a service. */
export function useLateModule<Module extends object>(load: () => Promise<Module>, isWanted = true) {
  const [module, setModule] = useState<Module>();

  useEffect(() => {
    if (!isWanted) return;
    const loading = defer(load)
      .pipe(tap({ error: logFailure }), retry({ delay: RETRY_PAUSE }))
      .subscribe(setModule);
    return () => loading.unsubscribe();
  }, [load, isWanted]);

  return module;
}
