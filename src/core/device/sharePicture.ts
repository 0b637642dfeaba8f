import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { files } from '#/platform/files/files';
import { shareFile } from '#/platform/share/shareFile';
import { captureView } from '#/platform/snapshot/captureView';
import { renameTempFile } from './renameTempFile';
import { safeFileName } from './safeFileName';

export type SnapshotRef = RefObject<ComponentRef<typeof View> | null>;

/** Shares what a view shows at this moment, under a file name that the receiver sees. */
export async function sharePicture({ current: view }: SnapshotRef, fileName: string): Promise<void> {
  if (!view) throw new Error('The view is not on the screen.');
  const path = await renameTempFile(await captureView(view), fileName);
  await shareFile({ uri: files.addressOf(path), name: safeFileName(fileName), type: 'image/png' });
}
