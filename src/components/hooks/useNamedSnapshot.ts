import { type ComponentRef, useRef } from 'react';
import type { View } from 'react-native';
import { renameTempFile } from '#/core/device/renameTempFile';
import { nameIn, shareCapture } from '#/core/device/sharePicture';
import { captureView } from '#/platform/snapshot/captureView';

export type SetSnapshotRef = (view: ComponentRef<typeof View> | null) => void;

/** Captures a view once for each `content`, under a name that is made from the one that the capture gave. */
export function useNamedSnapshot(toName: (capturedName: string) => string, content = '') {
  const viewShotRef = useRef<ComponentRef<typeof View>>(null);
  const remembered = useRef<{ path: string; content: string }>(undefined);

  const setViewShotRef: SetSnapshotRef = (view) => {
    viewShotRef.current = view;
  };

  function setTempUri(path?: string) {
    remembered.current = path ? { path, content } : undefined;
  }

  /** Empty while the view is not mounted. */
  async function getFileName(): Promise<string> {
    if (!viewShotRef.current) return '';
    if (remembered.current?.content === content) return remembered.current.path;
    const captured = await captureView(viewShotRef.current);
    const path = await renameTempFile(captured, toName(nameIn(captured)));
    setTempUri(path);
    return path;
  }

  async function share(): Promise<void> {
    const path = await getFileName();
    if (path) await shareCapture(path);
  }

  return { viewShotRef, setViewShotRef, setTempUri, getFileName, share };
}
