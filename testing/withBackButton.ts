import { act } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

/** Gives the test's phone a back button. A press answers whether something took it. */
export function withBackButton(): () => Promise<boolean> {
  const handlers = new Set<() => unknown>();

  beforeEach(() => {
    jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
      const press = () => Reflect.apply(handler, undefined, []);
      handlers.add(press);
      return { remove: () => void handlers.delete(press) };
    });
  });

  return () => act(async () => [...handlers].reverse().some((press) => press()));
}
