/** What shows the time looks at the clock when the customer next comes back to the app. */
export function tellNewTime() {}
