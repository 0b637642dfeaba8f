let isPressing = false;
let waiting: (() => void)[] = [];

/**
 * A mouse takes the focus from a field as it goes down. What follows waits until it is up again, or an error that then
 * appears would push what is being pressed away from under it. The click still comes after that.
 */
export function afterPress(work: () => void): void {
  if (isPressing) waiting.push(work);
  else work();
}

export function endWait(): void {
  const due = waiting;
  waiting = [];
  for (const work of due) work();
}

window.addEventListener('mousedown', () => (isPressing = true), true);
// A menu or something that is dragged takes the release for itself.
for (const end of ['mouseup', 'contextmenu', 'dragend']) {
  window.addEventListener(
    end,
    () => {
      isPressing = false;
      endWait();
    },
    true,
  );
}
