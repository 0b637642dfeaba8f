import { useNavigation } from '@react-navigation/native';

/** Closes the withdrawal together with the detail under it, whose deposit is no more. */
export function useLeaveDeposit(): () => void {
  const navigation = useNavigation();
  return () => navigation.getParent()?.getParent()?.goBack();
}
