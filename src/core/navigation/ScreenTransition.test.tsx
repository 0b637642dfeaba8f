/*
 * Checks what a phone announces under ScreenTransition: a title that is there when the screen
 * mounts stays silent, while one that takes its place later is spoken.
 */
import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccessibilityInfo, Text } from 'react-native';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';
import { ScreenTransition } from './ScreenTransition';

function Outcome({ title }: { title: string }) {
  useStepFocus(title, true);
  return <Text>{title}</Text>;
}

test('a phone says an outcome that takes the place of what its screen opened with, and no new screen twice', async () => {
  const said: string[] = [];
  jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation((text) => said.push(text));
  const show = (page: ReactNode) => <ScreenTransition animation="none">{page}</ScreenTransition>;

  await render(show(<Outcome title="Money sent" />));
  expect(said).toEqual([]);

  // A fresh mount starts with its opening flag unset again. The plain text uses up the opening, so
  // both titles that follow count as changes.
  const { rerender } = await render(show(<Text>Review</Text>));
  await rerender(show(<Outcome title="We’re on it" />));
  await rerender(show(<Outcome title="Money sent" />));
  expect(said).toEqual(['We’re on it', 'Money sent']);
});
