import { SupplementaryCardInviteScreen } from './SupplementaryCardInviteScreen';
import { SupplementaryCardManageScreen } from './SupplementaryCardManageScreen';

export const screens = {
  SupplementaryCards: SupplementaryCardManageScreen,
  SupplementaryCardInvite: SupplementaryCardInviteScreen,
};
