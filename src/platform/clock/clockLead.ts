/** How far the app's clock is ahead of the phone's, in milliseconds. Only a local bank sets it. */
export const clockLead = { current: 0 };
