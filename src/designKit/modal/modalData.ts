import { createContext, type ReactNode } from 'react';

export type ModalData = {
  /** Puts a modal above the open ones that have a lower place. */
  openHandler: (id: string, place: number) => void;
  closeHandler: (id: string) => void;
  /** From the lowest to the topmost. */
  openIds: readonly string[];
  /** Drawn above everything: inside the topmost modal while there is one. */
  topLayer: ReactNode;
};

/** Null outside a `KRVModalProvider`, where modals show nothing. */
export const ModalDataContext = createContext<ModalData | null>(null);
