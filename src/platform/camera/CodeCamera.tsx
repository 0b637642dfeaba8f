import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { CodeCameraProps } from './CodeCameraProps';

/** Fills its parent with what the back camera sees. It asks for no permission. */
export function CodeCamera({ onCode, onFailure }: CodeCameraProps) {
  return (
    <CameraView
      facing="back"
      style={StyleSheet.absoluteFill}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onCode(data)}
      onMountError={onFailure}
    />
  );
}
