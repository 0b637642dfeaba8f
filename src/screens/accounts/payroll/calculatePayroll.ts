type Summary = { items: readonly { hkdEquivalent?: number | null; prevMonthHkdEquivalent?: number | null }[] };

/** This month's salary, or last month's until that has come. */
export function calculatePayroll(summary: Summary | null | undefined) {
  if (!summary) return { isPrevMonth: false, totalSalary: 0 };
  const [first] = summary.items;
  const thisMonth = first?.hkdEquivalent ?? 0;
  return thisMonth > 0
    ? { isPrevMonth: false, totalSalary: thisMonth }
    : { isPrevMonth: true, totalSalary: first?.prevMonthHkdEquivalent ?? 0 };
}
