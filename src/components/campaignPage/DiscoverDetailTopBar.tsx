/*
 * Fits `OverflowScrollTopBar` to detail pages, with a close icon unless another is given and light
 * icons unless `darkIcon` is set.
 */
import { OverflowScrollTopBar } from '#/designKit/campaignTemplate/OverflowScrollTopBar';
import type { KivIconName } from '#/designKit/icon/KivIconName';

type Props = {
  onPressBack?: () => void;
  openMoreMenu?: () => void;
  onPressShare?: () => void;
  darkIcon?: boolean;
  backIcon?: KivIconName;
};

/**
 * The back and share handlers pass through unchanged, and only `openMoreMenu` gets another name.
 */
export const DiscoverDetailTopBar = ({ darkIcon, openMoreMenu, backIcon = 'close', ...handlers }: Props) => (
  <OverflowScrollTopBar
    {...handlers}
    onPressMoreMenuIcon={openMoreMenu}
    theme={darkIcon ? 'dark' : 'light'}
    backIcon={backIcon}
    testID="DiscoverDetailTopBarBackIcon"
  />
);
