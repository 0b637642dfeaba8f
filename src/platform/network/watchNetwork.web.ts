import type { NetworkState } from './watchNetwork';

export function watchNetwork(listener: (state: NetworkState) => void): () => void {
  const report = () => listener({ isOnline: navigator.onLine, connectionType: navigator.onLine ? 'other' : 'none' });
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  report();
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}
