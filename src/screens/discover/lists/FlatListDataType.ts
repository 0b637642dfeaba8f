/** The kinds of row in a paged list, and their names by number. */
export const FlatListDataType = { loading: 0, data: 1, viewMore: 2, 0: 'loading', 1: 'data', 2: 'viewMore' } as const;
export type FlatListDataType = 0 | 1 | 2;
