/*
 * Checks what a text announces when it first appears and as its words change. The counts run 3, 3,
 * 2, 3: the repeated 3 stays silent, an alert also speaks its first words, and a text without a
 * live role says nothing.
 */
import { render } from '@testing-library/react-native';
import { AccessibilityInfo, type TextProps } from 'react-native';
import { PlatformText } from './PlatformText';

const rest = ' tries left';

test.each<[TextProps, string[]]>([
  [{ role: 'alert' }, ['3 tries left', '2 tries left', '3 tries left']],
  [{ 'aria-live': 'polite' }, ['2 tries left', '3 tries left']],
  [{}, []],
])('a text with %j announces %j', async (props, expected) => {
  const said: string[] = [];
  jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation((text) => said.push(text));
  const tries = (count: number) => (
    <PlatformText {...props}>
      <PlatformText>{count}</PlatformText>
      {rest}
    </PlatformText>
  );

  const { rerender } = await render(tries(3));
  for (const count of [3, 2, 3]) await rerender(tries(count));

  expect(said).toEqual(expected);
});
