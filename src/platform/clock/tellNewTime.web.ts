/** What shows the time looks at the clock whenever the page comes to the front. */
export function tellNewTime() {
  document.dispatchEvent(new Event('visibilitychange'));
}
