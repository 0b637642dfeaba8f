/*
 * Checks the temporary file behind the PDF viewer with a fake disk whose writes end only when a
 * test says so. This lets writes finish out of order or fail, and shows which files remain. The
 * first two tests drive the hook alone; the last goes through the screen and its retry button.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { Logger } from '#/core/log/Logger';
import { files } from '#/platform/files/files';
import { renderWithApp } from '#testing/renderWithApp';
import { PDFViewer } from './PDFViewer';
import { usePdfFileWriter } from './usePdfFileWriter';

jest.mock('#/platform/files/files', () => jest.requireActual('#/platform/files/files.web'));
// A plain string serves as the component, so no native view is needed.
jest.mock('react-native-pdf-renderer', () => 'PdfRendererView');

const disk = new Set<string>();
/**
 * One entry for each started write, in starting order: index 0 is the first document's.
 */
let writes: { finish: () => void; fail: () => void }[];

beforeEach(() => {
  disk.clear();
  writes = [];
  jest.spyOn(Logger, 'error').mockImplementation(() => {});
  jest.spyOn(files, 'remove').mockImplementation(async (path) => void disk.delete(path));
  jest.spyOn(files, 'write').mockImplementation(async (path) => {
    // The path joins the disk only after finish, so a failed write leaves nothing there.
    await new Promise<void>((finish, reject) => writes.push({ finish, fail: () => reject(new Error('disk full')) }));
    disk.add(path);
    return path;
  });
});

const startWriter = () =>
  renderHook((data: string) => usePdfFileWriter({ pdfBase64: btoa(data), fileName: 'advice' }), {
    initialProps: 'one',
  });

test('new data under the same name never shows, or deletes, the wrong file', async () => {
  const { result, rerender, unmount } = await startWriter();
  await act(async () => writes[0]?.finish());

  await rerender('two');
  // The first file's address must vanish in the same render that brings new data, not when the
  // next write ends.
  expect(result.current).toMatchObject({ fileUri: undefined, isWriting: true });
  await rerender('three');
  // The third document finishes before the second. The second is no longer wanted by then, so its
  // file must be deleted on arrival and the third's left in place.
  await act(async () => writes[2]?.finish());
  await act(async () => writes[1]?.finish());
  expect([...disk]).toEqual([result.current.fileUri]);

  await unmount();
  expect(disk.size).toBe(0);
});

test('a failed write leaves no address of an earlier file', async () => {
  const { result, rerender } = await startWriter();
  await act(async () => writes[0]?.finish());
  await rerender('two');
  await act(async () => writes[1]?.fail());

  expect(result.current).toEqual({ fileUri: undefined, isWriting: false, error: new Error('disk full') });
});

test('trying again writes the document anew, also when the bank sends the same data', async () => {
  const refetch = jest.fn();
  await renderWithApp(<PDFViewer pdfBase64={btoa('one')} shareFileName="advice" refetch={refetch} />);
  await act(async () => writes[0]?.fail());
  // Sharing is offered only while there is a file to share.
  expect(screen.queryByRole('button', { name: 'Share' })).toBeNull();

  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  // A second entry exists only if the retry started a new write, though the data stayed the same.
  await act(async () => writes[1]?.finish());
  expect(refetch).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'Share' })).toBeOnTheScreen();
});
