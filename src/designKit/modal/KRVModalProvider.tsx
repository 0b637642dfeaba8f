import { type ReactNode, useState } from 'react';
import { OverlayRoot } from '#/platform/overlay/OverlayRoot';
import { ModalDataContext } from './modalData';

type Props = {
  /** What must stay above the modals too, such as the snackbar. */
  topLayer?: ReactNode;
  children: ReactNode;
};

/** Wraps the app's screens once, and keeps the order of the modals that are open above them. */
export function KRVModalProvider({ topLayer, children }: Props) {
  const [layers, setLayers] = useState<readonly { id: string; place: number }[]>([]);
  const [handlers] = useState(() => ({
    openHandler: (id: string, place: number) =>
      setLayers((others) => [...others, { id, place }].sort((a, b) => a.place - b.place)),
    closeHandler: (id: string) => setLayers((others) => others.filter((layer) => layer.id !== id)),
  }));
  const openIds = layers.map(({ id }) => id);
  const isCovered = openIds.length > 0;

  return (
    <ModalDataContext value={{ ...handlers, openIds, topLayer }}>
      <OverlayRoot isCovered={isCovered}>
        {children}
        {!isCovered && topLayer}
      </OverlayRoot>
    </ModalDataContext>
  );
}
