import { APP_ENV, config } from '#/core/config/config';
import { useLocale } from '#/core/texts/useLocale';

/** Which edition of the content a query asks for. */
export function useContentVariables() {
  return { preview: config.contentful.enablePreview, env: APP_ENV, locale: useLocale() };
}
