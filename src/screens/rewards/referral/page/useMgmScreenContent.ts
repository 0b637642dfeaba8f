import { APP_ENV, config } from '#/core/config/config';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useLocale } from '#/core/texts/useLocale';
import { useMgmContentQuery } from './mgmPage.generated';

type Options = {
  /** Without a code there is nothing to share, and so no page. */
  code: string | undefined;
  hasKivPlus: boolean;
  /** Of the plan, which chooses the content. */
  isLoading: boolean;
  skip?: boolean;
};

export function useMgmScreenContent({ code, hasKivPlus, isLoading, skip = false }: Options) {
  const locale = useLocale();
  const { data, ...status } = useQueryState(
    useMgmContentQuery({
      variables: { hasKivPlus, locale, env: APP_ENV, preview: config.contentful.enablePreview },
      skip: skip || isLoading || !code,
    }),
    ({ mgmContent }) => mgmContent,
  );
  return { ...status, id: data?.id ?? '', terms: data?.terms, content: data };
}
