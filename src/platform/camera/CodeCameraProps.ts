export type CodeCameraProps = {
  /** Runs again and again while a QR code is in sight. */
  onCode: (text: string) => void;
  onFailure: () => void;
};
