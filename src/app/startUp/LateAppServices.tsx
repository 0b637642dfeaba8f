import { useLateModule } from '#/components/hooks/useLateModule';
import { afterPaint } from '#/platform/frame/afterPaint';

const loadServices = () => afterPaint().then(() => import('./AppServices'));

export function LateAppServices() {
  const module = useLateModule(loadServices);
  return module && <module.AppServices />;
}
