import { useNavigation } from '@react-navigation/native';

/** For a screen inside a flow's own stack: closes the whole flow, from whichever step. */
export function useLeaveFlow(): () => void {
  const navigation = useNavigation();
  return () => navigation.getParent()?.goBack();
}
