import { useNavigation } from '@react-navigation/native';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';

/** For a screen whose subject is gone. */
export function GoBack() {
  const navigation = useNavigation();
  useEffectOnce(() => navigation.goBack());
  return null;
}
