import { useState } from 'react';
import { useContentVariables } from '#/core/content/useContentVariables';

/** Without a date, content is asked for the moment of the mount. */
export function useBannerVariables(date?: string) {
  const [mountedAt] = useState(() => new Date().toISOString());
  return { ...useContentVariables(), date: date ?? mountedAt };
}
