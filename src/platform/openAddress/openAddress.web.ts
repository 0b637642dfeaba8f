import { Linking } from 'react-native';

/** Rejects when the browser blocks the page, as it may when the customer's press was a while ago. */
export async function openAddress(url: string): Promise<void> {
  if (!/^https?:/i.test(url)) return Linking.openURL(url);
  // Told "noopener", the browser wouldn't say whether it has opened the page.
  const page = window.open(url, '_blank');
  if (!page) throw new Error('The browser has blocked the page.');
  page.opener = null;
}
