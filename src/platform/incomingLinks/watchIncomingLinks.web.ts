const LINK_FRAGMENT = '#link=';

function linkIn(address: string, webDomain: string): string | undefined {
  const { pathname, search, hash } = new URL(address);
  if (!hash.startsWith(LINK_FRAGMENT)) {
    return pathname === '/' ? undefined : `https://${webDomain}${pathname}${search}${hash}`;
  }
  const link = hash.slice(LINK_FRAGMENT.length);
  return link.includes('://') ? link : (new URLSearchParams(hash.slice(1)).get('link') ?? undefined);
}

/**
 * In the browser a link arrives in the address. A path stands for the same path on the bank's web domain,
 * and "#link=" carries any link, also into a page that is already running.
 */
export function watchIncomingLinks(listener: (url: string) => void, webDomain: string): () => void {
  const launchLink = linkIn(location.href, webDomain);
  if (launchLink) {
    // Left in the address, it would open again at each reload and stay in the history with its codes.
    history.replaceState(history.state, '', '/');
    listener(launchLink);
  }

  function onNavigate(event: NavigateEvent) {
    const link = event.hashChange && event.cancelable && linkIn(event.destination.url, webDomain);
    if (!link) return;
    event.preventDefault();
    listener(link);
  }

  window.navigation?.addEventListener('navigate', onNavigate);
  return () => window.navigation?.removeEventListener('navigate', onNavigate);
}
