import { Linking } from 'react-native';

/** Reports the link that started the app and every later one, until the function that it returns is called. */
export function watchIncomingLinks(listener: (url: string) => void, _webDomain: string): () => void {
  void Linking.getInitialURL().then((url) => url && listener(url));
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
