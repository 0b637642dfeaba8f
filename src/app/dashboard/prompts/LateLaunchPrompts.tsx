import { useLateModule } from '#/components/hooks/useLateModule';
import { useDashboard } from '#/domain/customer/overview/useDashboard';
import { afterPaint } from '#/platform/frame/afterPaint';
import { useIsUntouched } from './useIsUntouched';

const load = () => afterPaint().then(() => import('./LaunchPrompts'));

/** The prompts ask the bank about a dozen matters, which must not hold up the home screen. */
export function LateLaunchPrompts() {
  const { isLoading } = useDashboard();
  const late = useLateModule(load, !isLoading);
  const isUntouched = useIsUntouched();
  return late ? <late.LaunchPrompts isUntouched={isUntouched} /> : null;
}
