import { useLateModule } from '#/components/hooks/useLateModule';
import { useDashboard } from '../home/useDashboard';

const load = () => import('./LaunchPrompts');

/** The prompts ask the bank about a dozen matters, which must not hold up the home screen. */
export function LateLaunchPrompts() {
  const { isLoading } = useDashboard();
  const late = useLateModule(load, !isLoading);
  return late ? <late.LaunchPrompts /> : null;
}
