/** There are no watchlists yet. */
export const useWatchlistToggle = () => ({ onPressWatchlistToggle: () => undefined, isWatchlistToggleLoading: false });
