import { createContext, type ReactNode } from 'react';

export type ModalData = {
  /** Puts a modal on top of the open ones. */
  openHandler: (id: string) => void;
  closeHandler: (id: string) => void;
  /** From the lowest to the topmost. */
  openIds: readonly string[];
  /** Drawn above everything: inside the topmost modal while there is one. */
  topLayer: ReactNode;
};

/** Null outside a `KRVModalProvider`, where modals show nothing. */
export const ModalDataContext = createContext<ModalData | null>(null);
