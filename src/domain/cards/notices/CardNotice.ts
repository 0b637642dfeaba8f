import type { ImageType } from '#/assets/images/imageTable';

export type CardNotice = {
  id: string;
  image: ImageType;
  title: string;
  text?: string;
  onPress?: () => void;
  /** Shows the wallet's button for this card. */
  walletCardId?: string;
  /** Absent on what the customer still has to do. */
  onDismiss?: () => void;
};
