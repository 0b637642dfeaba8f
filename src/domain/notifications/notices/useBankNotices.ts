import { useLocale } from '#/core/texts/useLocale';
import { useDashboardNoticesQuery } from './notices.generated';

/**
 * What the bank has to say to the customer. The shell holds it for every screen, and never opens again: a screen that
 * shows some of it calls this too, so that it is as new as that screen.
 */
export const useBankNotices = (options?: { skip?: boolean }) =>
  useDashboardNoticesQuery({
    variables: { filter: { boundedContext: 'dashboard' }, locale: useLocale() },
    ...options,
  });
