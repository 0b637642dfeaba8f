import type { FieldPolicy, Reference } from '@apollo/client';

type Page = { items: readonly Reference[]; pageInfo: { endCursor: string | null } };

/** The cache holds a list's pages as one, and writes only the page that comes. */
export const activityPages: FieldPolicy<Page | undefined, Page> = {
  keyArgs: ['filter', 'includePending', 'first', 'openOrdersAsOne'],
  merge(list, page, { args }) {
    if (!args?.after) return page;
    // After a refresh, a page that was asked for before it may follow nothing that is there.
    if (!list || list.pageInfo.endCursor !== args.after) return list;
    // An undated record that gets its time moves down the list, and so can come a second time.
    const known = new Set(list.items.map(({ __ref }) => __ref));
    return { ...page, items: [...list.items, ...page.items.filter(({ __ref }) => !known.has(__ref))] };
  },
};
