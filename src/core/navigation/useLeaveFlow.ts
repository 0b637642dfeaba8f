import { useNavigation } from '@react-navigation/native';
import { runInFrontOf } from './useRunInFront';

/** For a screen inside a flow's own stack: closes the whole flow, from whichever step, and nothing that lies over it. */
export function useLeaveFlow(): () => void {
  const navigation = useNavigation();
  return () => {
    const flow = navigation.getParent();
    if (flow) runInFrontOf(flow, flow.goBack);
  };
}
