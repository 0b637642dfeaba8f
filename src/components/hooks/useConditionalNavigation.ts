import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

/** The enclosing screen's navigation, or nothing outside every navigator. */
export function useConditionalNavigation() {
  return use(NavigationContext);
}
