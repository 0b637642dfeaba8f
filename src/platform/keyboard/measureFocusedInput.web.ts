export function measureFocusedInput(report: (bottom: number) => void): void {
  const focused = document.activeElement;
  if (focused?.matches('input, textarea')) report(focused.getBoundingClientRect().bottom);
}
