import { Linking } from 'react-native';

/** In a tab of its own, or in this one where the browser blocks that, as Safari does whenever the press came before a wait. */
export async function openAddress(url: string): Promise<void> {
  if (!/^https?:/i.test(url)) return Linking.openURL(url);
  // Told "noopener", the browser wouldn't say whether it has opened the page.
  const page = window.open(url, '_blank');
  if (page) page.opener = null;
  else window.location.assign(url);
}
