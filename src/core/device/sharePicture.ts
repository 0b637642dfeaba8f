import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { files } from '#/platform/files/files';
import { shareFile } from '#/platform/share/shareFile';
import { captureView } from '#/platform/snapshot/captureView';
import { renameTempFile } from './renameTempFile';

export type SnapshotRef = RefObject<ComponentRef<typeof View> | null>;

export const nameIn = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** Shares a picture that has been captured, under the name that its file has. */
export const shareCapture = (path: string) =>
  shareFile({ uri: files.addressOf(path), name: nameIn(path), type: 'image/png' });

/** Shares what a view shows at this moment, under a file name that the receiver sees. */
export async function sharePicture({ current: view }: SnapshotRef, fileName: string): Promise<void> {
  if (!view) throw new Error('The view is not on the screen.');
  await shareCapture(await renameTempFile(await captureView(view), fileName));
}
