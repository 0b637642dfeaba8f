/*
 * Checks when a legal text may be agreed to: after it is read to its end, at once if it is short,
 * and not at all without a text. The generated query hook is swapped for mockQuery, which answers
 * with an error unless told otherwise, so the first two tests run on the copy built into the app.
 * Nothing is really laid out under Jest, so the tests fire the layout, content size and scroll
 * events themselves, and the read share is worked out from those numbers.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import copy from '#/assets/legalDocuments.json';
import { renderWithApp } from '#testing/renderWithApp';
import { VersionedDocumentScreen } from './VersionedDocumentScreen';

/**
 * Jest hoists the mock above this line, so the factory wraps mockQuery in a function that looks it
 * up only when the hook is called.
 */
const mockQuery = jest.fn((): object => ({ error: new Error('offline') }));
jest.mock('./documents.generated', () => ({ useVersionedDocumentQuery: () => mockQuery() }));

test.each([
  ['a long text once it is scrolled to its end', 2000],
  ['a short text at once', 300],
])('without the content service, the built-in version is agreed to: %s', async (_name, height) => {
  const agree = jest.fn();
  await renderWithApp(
    <VersionedDocumentScreen
      versionedDocumentType="Pics"
      documentId="yourRights"
      hasProgressButton
      onNextPress={agree}
    />,
  );
  const text = await screen.findByTestId('VersionedDocumentSection');
  const scrollTo = (y: number) => fireEvent.scroll(text, { nativeEvent: { contentOffset: { y } } });
  await fireEvent(text, 'layout', { nativeEvent: { layout: { height: 600 } } });
  await fireEvent(text, 'contentSizeChange', 390, height);

  // With 2000 of text in a view of 600, the end counts as reached at 2000 - 600 - 24 = 1376. An
  // offset of 1000 falls short and 1400 passes it, and scrolling back to 0 must not lock the
  // button again.
  if (height > 600) {
    await scrollTo(1000);
    expect(screen.getByRole('button', { name: 'Read to the end to continue' })).toBeDisabled();
    await scrollTo(1400);
    await scrollTo(0);
  }
  await fireEvent.press(screen.getByRole('button', { name: 'I agree' }));
  expect(agree.mock.calls).toEqual([[copy['en-US'].Pics.version]]);
});

test('a text whose end goes under the button that is laid out after it has yet to be read', async () => {
  await renderWithApp(
    <VersionedDocumentScreen versionedDocumentType="Pics" documentId="yourRights" hasProgressButton />,
  );
  const text = await screen.findByTestId('VersionedDocumentSection');
  await fireEvent(text, 'contentSizeChange', 390, 650);
  // At a height of 640 the 650 of text counts as read, since 650 - 640 - 24 is below 0. At 560
  // there are 66 left to scroll, so the share drops back to 0.
  for (const height of [640, 560]) await fireEvent(text, 'layout', { nativeEvent: { layout: { height } } });

  expect(screen.getByRole('button', { name: 'Read to the end to continue' })).toBeDisabled();
});

test('a published section without a text cannot be agreed to', async () => {
  // The blank is deliberate: the screen trims the content before it decides whether there is a
  // text.
  const sections = [{ sys: { id: 'yourRights' }, title: 'Your rights', content: ' ' }];
  mockQuery.mockReturnValue({ data: { contentfulVersionedDocumentWithSections: { version: '7', sections } } });
  await renderWithApp(
    <VersionedDocumentScreen versionedDocumentType="Pics" documentId="yourRights" hasProgressButton />,
  );
  await screen.findByText('We can’t open this document');
  expect(screen.queryByRole('button', { name: 'I agree' })).toBeNull();
  expect(screen.queryByRole('button', { name: 'Read to the end to continue' })).toBeNull();
});
