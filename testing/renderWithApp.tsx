import { render, renderHook } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { AppProviders } from '#/app/AppProviders';
import { createTestStore } from './createTestStore';

type Options = { store?: ReturnType<typeof createTestStore> };

function withApp({ store = createTestStore() }: Options) {
  const wrapper = ({ children }: { children: ReactNode }) => <AppProviders store={store}>{children}</AppProviders>;
  return { store, wrapper };
}

/** Renders inside the app's providers, over a real store. */
export async function renderWithApp(element: ReactElement, options: Options = {}) {
  const { store, wrapper } = withApp(options);
  return { store, ...(await render(element, { wrapper })) };
}

export async function renderHookWithApp<Result, Props>(
  useSubject: (props: Props) => Result,
  options: Options & { initialProps?: Props } = {},
) {
  const { store, wrapper } = withApp(options);
  return { store, ...(await renderHook(useSubject, { wrapper, initialProps: options.initialProps })) };
}
