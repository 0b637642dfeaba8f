import type { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useDashboardNoticesQuery } from './notices.generated';
import { useNoticeItems } from './useNoticeItems';

export const bankNoticesVariables = (locale: SupportedLanguages) => ({
  filter: { boundedContext: 'dashboard' },
  locale,
});

/**
 * What the bank has to say to the customer. The shell holds it for every screen, and never opens again: a screen that
 * shows some of it calls this too, so that it is as new as that screen.
 */
export const useBankNotices = () =>
  useDashboardNoticesQuery({
    variables: bankNoticesVariables(useLocale()),
    // Without a kind that may be shown, there is nothing to ask.
    skip: useNoticeItems().noticeItems.length === 0,
  });
