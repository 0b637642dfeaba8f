import { CameraView, useCameraPermissions } from 'expo-camera';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

export type CameraFacing = 'front' | 'back';

/** Fills its parent with what the camera sees. It asks for no permission: without one, or a camera, it shows `fallback`. */
export function CameraPreview({ facing, fallback }: { facing: CameraFacing; fallback: ReactNode }) {
  const [permission] = useCameraPermissions();
  const [failedFacing, setFailedFacing] = useState<CameraFacing>();

  if (!permission?.granted || failedFacing === facing) return fallback;
  return <CameraView facing={facing} style={StyleSheet.absoluteFill} onMountError={() => setFailedFacing(facing)} />;
}
