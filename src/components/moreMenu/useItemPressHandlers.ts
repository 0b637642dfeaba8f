import { useRef } from 'react';
import type { MenuItem } from './MoreMenu';

type Options = { onClose: () => void; afterClose?: () => void; menuItems: readonly MenuItem[] };

/** Holds a pressed entry back until the sheet has gone, which would otherwise stay above the screen that it opens. */
export function useItemPressHandlers({ onClose, afterClose, menuItems }: Options) {
  const pressed = useRef<MenuItem>(undefined);

  function choose(item: MenuItem) {
    pressed.current ??= item;
    onClose();
  }

  function afterDismiss() {
    const item = pressed.current;
    pressed.current = undefined;
    item?.onPress();
    afterClose?.();
  }

  return { menuItems: menuItems.map((item) => ({ ...item, onPress: () => choose(item) })), afterDismiss };
}
