import { useContentDate } from '#/core/content/useContentDate';
import { useContentVariables } from '#/core/content/useContentVariables';

/** Without a date, content is asked for the moment of the mount. */
export function useBannerVariables(date?: string) {
  const mountedAt = useContentDate();
  return { ...useContentVariables(), date: date ?? mountedAt };
}
