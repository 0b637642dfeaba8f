import { afterPaint } from '#/platform/frame/afterPaint';
import { useLateModule } from './useLateModule';

const loadServices = () => afterPaint().then(() => import('./AppServices'));

export function LateAppServices() {
  const module = useLateModule(loadServices);
  return module && <module.AppServices />;
}
