/*
 * Renders sentences inside the app's wrapper and compares what can be read on the screen with what
 * went in, for both `translateWithJsx` and `TextWithTextLink`.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { renderWithApp } from '#testing/renderWithApp';
import { TextWithTextLink } from './TextWithTextLink';
import { translateWithJsx } from './translateWithJsx';

/**
 * `$&` has a special meaning in the replacement string of `String.replace`, so this fee would come
 * out changed if it ever went through one. `none` is a key without a value, which differs from a
 * key that is not there.
 */
const values = { fee: <Text type="BodyBoldBlack">$&1</Text>, none: undefined };

// Plain objects inherit `constructor`, so it stays in the sentence only as long as own keys alone
// count. In the last row the space between the fees is a segment of its own and is dropped.
test.each([
  ['{fee} and {fee}', {}, '$&1 and $&1'],
  ['{other} {constructor}', {}, '{other} {constructor}'],
  ['a{none}b', {}, 'ab'],
  ['{open {', {}, '{open {'],
  ['{fee} {fee}', { skipSpaceSegments: true }, '$&1$&1'],
])('"%s" with %j reads "%s"', async (sentence, options, expected) => {
  await renderWithApp(
    <Text type="BodyLightBlack" testID="sentence">
      {translateWithJsx(sentence, values, options)}
    </Text>,
  );
  expect(screen.getByTestId('sentence')).toHaveTextContent(expected);
});

// "terms" occurs twice in the text but may become a link only once.
test.each([
  ['terms', 1],
  ['fees', 0],
  ['', 0],
])('the words "%s" make %d link and lose no text', async (linkText, count) => {
  const text = 'Read the terms, all terms.';
  const onPress = jest.fn();
  await renderWithApp(<TextWithTextLink text={text} textType="BodyLightBlack" link={{ linkText, onPress }} />);

  // Each link is pressed once, so the number of calls is also the number of links.
  for (const link of screen.queryAllByRole('link')) await fireEvent.press(link);
  expect(onPress).toHaveBeenCalledTimes(count);
  // The text is matched as a whole with the link inside it, so a piece lost or doubled at the cuts
  // fails here.
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a plain value is set as text where the sentence stands outside one', async () => {
  await renderWithApp(
    <View>{translateWithJsx('In {days} days', { days: 3 }, { explicitFontType: 'BodyLightBlack' })}</View>,
  );
  // The 3 can be found alone because it gets a text element of its own, apart from the words
  // around it.
  expect(screen.getByText('3')).toBeOnTheScreen();
});
