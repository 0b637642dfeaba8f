/** The state of the one query that feeds a section. A section tests loading first, then failure. */
export type ModuleQuery = { isLoading: boolean; hasError: boolean; refetch: () => unknown };
