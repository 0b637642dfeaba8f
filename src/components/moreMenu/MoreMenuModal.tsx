/*
 * Joins `MoreMenu` to `useItemPressHandlers`, so that a chosen entry runs once the sheet is
 * dismissed and `afterClose` follows it.
 */
import { MoreMenu, type MoreMenuProps } from './MoreMenu';
import { useItemPressHandlers } from './useItemPressHandlers';

type Props = Omit<MoreMenuProps, 'afterDismiss'> & { afterClose?: () => void };

export function MoreMenuModal({ afterClose, menuItems, ...menu }: Props) {
  const handlers = useItemPressHandlers({ onClose: menu.onClose, afterClose, menuItems });
  return <MoreMenu {...menu} {...handlers} />;
}
