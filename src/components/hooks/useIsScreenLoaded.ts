import { useEffect, useState } from 'react';
import { useConditionalNavigation } from './useConditionalNavigation';

/** False until the screen has had the focus for the first time. Nothing uses it yet. */
export function useIsScreenLoaded() {
  const navigation = useConditionalNavigation();
  const [isScreenLoaded, setIsScreenLoaded] = useState(false);

  useEffect(() => {
    // A screen whose code is fetched on opening mounts after its focus event.
    if (navigation?.isFocused()) setIsScreenLoaded(true);
    return navigation?.addListener('focus', () => setIsScreenLoaded(true));
  }, [navigation]);

  return { isScreenLoaded };
}
