/**
 * Walks the groups in order and spends a quota of visible rows, cutting the group in which it runs
 * out.
 */
export function splitInfoRows<Row>(groups: readonly (readonly Row[])[], visibleRowCount: number) {
  const alwaysVisibleRows: (readonly Row[])[] = [];
  const collapsibleRows: (readonly Row[])[] = [];
  let quota = Math.max(visibleRowCount, 1);
  let endsWithGroup = false;

  for (const group of groups) {
    if (quota === 0) {
      collapsibleRows.push(group);
      continue;
    }
    const visible = group.slice(0, quota);
    const hidden = group.slice(quota);
    if (visible.length > 0) alwaysVisibleRows.push(visible);
    if (hidden.length > 0) collapsibleRows.push(hidden);
    quota -= visible.length;
    // True when the quota runs out exactly at a group's end, as 2 does for groups of 2 and 1 rows.
    endsWithGroup = quota === 0 && hidden.length === 0;
  }

  return {
    alwaysVisibleRows,
    collapsibleRows,
    shouldShowDividerAboveExpandedRows: endsWithGroup && collapsibleRows.length > 0,
  };
}
