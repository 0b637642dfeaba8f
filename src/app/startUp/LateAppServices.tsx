import { type ComponentType, useEffect, useState } from 'react';
import { defer, retry, tap } from 'rxjs';
import { afterPaint } from '#/platform/frame/afterPaint';
import { logStartUpFailure } from './logStartUpFailure';

const RETRY_PAUSE = 3000;

const loadServices = () => afterPaint().then(() => import('./AppServices'));

/** Keeps trying, since the app must not go without its idle guard for one lost connection. */
export function LateAppServices() {
  const [module, setModule] = useState<{ AppServices: ComponentType }>();

  useEffect(() => {
    const loading = defer(loadServices)
      .pipe(tap({ error: logStartUpFailure }), retry({ delay: RETRY_PAUSE }))
      .subscribe(setModule);
    return () => loading.unsubscribe();
  }, []);

  return module && <module.AppServices />;
}
