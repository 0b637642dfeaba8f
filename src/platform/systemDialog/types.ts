export type SystemAlert = {
  title: string;
  message?: string;
  confirmLabel: string;
  /** Without it the alert has one button. */
  cancelLabel?: string;
};
