import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useRunInFront } from '#/core/navigation/useRunInFront';

/** For a screen whose subject is gone. */
export function GoBack() {
  const runInFront = useRunInFront();
  useEffectOnce(() => runInFront(NavigationService.goBack));
  return null;
}
