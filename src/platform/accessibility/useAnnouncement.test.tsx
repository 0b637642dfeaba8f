import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { useAnnouncement } from './useAnnouncement';

type Navigation = ComponentProps<typeof NavigationContext>['value'];

test('a page that another one covers says nothing', async () => {
  const said: string[] = [];
  jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation((text) => said.push(text));
  let isInFront = true;
  const navigation = { isFocused: () => isInFront } as Navigation;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  );

  const { rerender } = await renderHook(useAnnouncement, { wrapper, initialProps: 'Working on it' });
  isInFront = false;
  await rerender('This deposit is no longer open');
  isInFront = true;
  await rerender('Deposit withdrawn');
  expect(said).toEqual(['Working on it', 'Deposit withdrawn']);
});
