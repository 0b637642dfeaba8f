/*
 * Replaces the platform's announcer with a spy that collects the spoken texts, then renders three
 * boxes together: a visible red one, a hidden red one and a visible blue one.
 */
import { AccessibilityInfo } from 'react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { InsightsBox } from './InsightsBox';

test('only a red box that shows is announced', async () => {
  const said: string[] = [];
  jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation((text) => said.push(text));

  await renderWithApp(
    <>
      <InsightsBox isVisible type="red" title="High risk" description="Check the payee." />
      <InsightsBox isVisible={false} type="red" title="Hidden" />
      <InsightsBox isVisible type="blue" title="A tip" />
    </>,
  );

  // Title and description are joined by one space into a single announcement.
  expect(said).toEqual(['High risk Check the payee.']);
});
