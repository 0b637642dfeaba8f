import { CommonActions, useNavigation } from '@react-navigation/native';
import type { RouteArguments, RouteName } from '#/core/navigation/routes';

/** Opens a screen from which no way back leads to the steps so far. */
export function useReplaceSteps() {
  const navigation = useNavigation();
  return <Name extends RouteName>(...[name, params]: RouteArguments<Name>) =>
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
}
