import { CommonActions, useNavigation } from '@react-navigation/native';
import type { RouteArguments, RouteName } from '#/core/navigation/routes';

/** For an outcome: no way back leads from it to a step. */
export function useReplaceSteps() {
  const navigation = useNavigation();
  return <Name extends RouteName>(...[name, params]: RouteArguments<Name>) =>
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
}
