/*
 * Tests the parser through a compact written form of its tree, and the component through what can
 * be pressed and read on the screen. The parser cases need no rendering, so most of the syntax is
 * covered there. The rendered cases check which links are offered and how the text rules join
 * blocks.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { createTextRules } from './createTextRules';
import { escapeMarkdown } from './escapeMarkdown';
import { Markdown } from './Markdown';
import { type MarkdownNode, parseMarkdown } from './parseMarkdown';

/**
 * Writes a node as type, content and children. The body wrapper is dropped and a paragraph is
 * shortened to p, so "> a" reads blockquote(p(a)).
 */
function outline({ type, content, children }: MarkdownNode): string {
  if (type === 'text') return content;
  const inside = children.map(outline).join('');
  return type === 'body' ? inside : `${type === 'paragraph' ? 'p' : type}${content && `:${content}`}(${inside})`;
}

// The rows with masked numbers hold the line between stars that are text and stars that are marks.
// Run them after any change to the inline pattern, as its alternatives affect one another.
test.each([
  ['one\r\ntwo\n\n\nthree', 'p(one\ntwo)p(three)'],
  ['# A\ntext\n#### B\n---', 'heading1(A)p(text)heading3(B)hr()'],
  ['**請注意：**利率', 'p(strong(請注意：)利率)'],
  ['***both*** *a **b** c* ~~d~~', 'p(strong(em(both)) em(a strong(b) c) strikethrough(d))'],
  ['2 * 3 * 4, file_name_1, \\*x\\*', 'p(2 * 3 * 4, file_name_1, *x*)'],
  [`You hold **${escapeMarkdown('*** USD')}**.`, 'p(You hold strong(*** USD).)'],
  ['Card **** 1234, **open', 'p(Card **** 1234, **open)'],
  ['Cards ****1234 and ****5678', 'p(Cards ****1234 and ****5678)'],
  ['3.5%* p.a. and 2%* more', 'p(3.5%* p.a. and 2%* more)'],
  ['[**a**](https://x.hk/a_(b) "t") <tel:123>', 'p(link:https://x.hk/a_(b)(strong(a)) link:tel:123(tel:123))'],
  ['![chart](https://x.hk/t.png)<script>', 'p(chart<script>)'],
  ['3. a\n3. b\n   - c\n\nend', 'orderedList(listItem:3.(p(a))listItem:4.(p(b)bulletList(listItem:•(p(c)))))p(end)'],
  ['Needs:\n- a\n\n- b\n1. c', 'p(Needs:)bulletList(listItem:•(p(a))listItem:•(p(b)))orderedList(listItem:1.(p(c)))'],
  ['| a | b |\n|:-|-:|\n| | x\\|y |\n| z |', 'table(tr(th(a)th(b))tr(td()td(x|y))tr(td(z)td()))'],
  ['|---|---|\n| a | b | \\\n| | c |\n| d |', 'table(tr(td(a)td(b\nc))tr(td(d)td()))'],
  ['> a\n> b', 'blockquote(p(a\nb))'],
  [' \n', ''],
])('reads %j', (source, expected) => {
  expect(outline(parseMarkdown(source))).toBe(expected);
});

test.each([
  ['https://example.com', true],
  ['tel:21234567', true],
  ['javascript:alert(1)', false],
  // It opens as https.
  ['http://example.com', true],
  ['otherbank://pay', false],
  ['', false],
])('a link to "%s" is offered: %s', async (address, isOffered) => {
  // An empty address still makes a link, because the inline pattern accepts no characters between
  // the brackets. The script address fits too, as one level of inner brackets is allowed.
  const text = `See [this](${address}).`;
  const { store } = await renderWithApp(<Markdown>{text}</Markdown>);
  await fireEvent.press(screen.getByRole('link', { name: 'this' }));

  // The query gives null instead of throwing, so one assertion serves both outcomes.
  expect(screen.queryByRole('button', { name: 'Cancel' }) !== null).toBe(isOffered);
  // Whether offered or not, a link from a content text must not end up in the store as a deeplink.
  expect(store.getState().app.initialDeeplink).toBeNull();
});

test('text rules keep blocks apart inside one text', async () => {
  const text = 'Earn **2%**\n\n- here\n- abroad';
  await renderWithApp(
    <Markdown rules={createTextRules('Label1LightWhite', 'Label1BoldWhite')} mergeStyle={false}>
      {text}
    </Markdown>,
  );
  // The query collapses white space by default, so the line breaks between the blocks count as
  // single blanks here.
  expect(screen.getByText('Earn 2% • here • abroad')).toBeOnTheScreen();
});
