const handlers: (() => boolean)[] = [];
let defaultAction = () => false;

// The app keeps one extra entry in the browser's history. Leaving it is the back press.
const isOnGuard = () => history.state?.isBackGuard === true;
function raiseGuard() {
  if (!isOnGuard()) history.pushState({ isBackGuard: true }, '');
}

// Browsers skip entries that a page adds before it was touched.
window.addEventListener('pointerup', raiseGuard, true);
window.addEventListener('keydown', raiseGuard, true);

window.addEventListener('popstate', () => {
  if (isOnGuard()) return;
  // Back onto the same entry. Safari would skip a new one, and the next press would leave the app.
  if ([...handlers].reverse().some((handler) => handler()) || defaultAction()) history.forward();
  else history.back();
});

export function onBackPress(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    const index = handlers.indexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
}

export function setDefaultBackAction(goBack: () => boolean) {
  defaultAction = goBack;
}
