import { StyleSheet } from 'react-native';
import { ImageViewer } from './ImageViewer';
import { PreviewModal, type PreviewModalProps } from './PreviewModal';

export function ImagePreviewModal({ imageUri, ...modal }: PreviewModalProps & { imageUri: string }) {
  return (
    <PreviewModal {...modal} theme="dark">
      <ImageViewer imageUri={imageUri} />
    </PreviewModal>
  );
}

export function MessageImageOverlay(props: { isVisible: boolean; onClose: () => void; imageUri: string }) {
  return <ImagePreviewModal {...props} title="" contentStyle={styles.received} />;
}

const styles = StyleSheet.create({ received: { paddingBottom: 60 } });
