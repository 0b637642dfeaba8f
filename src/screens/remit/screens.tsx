import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { SetOverseaTransferLimitScreen } from './gate/SetOverseaTransferLimitScreen';
import { RemitInstructionDetailScreen } from './instructions/RemitInstructionDetailScreen';
import { RemitInstructionInputScreen } from './instructions/RemitInstructionInputScreen';
import { RemitCompleteScreen } from './progress/RemitCompleteScreen';
import { RemitReceiptScreen } from './progress/RemitReceiptScreen';
import { AddRecipientPortalScreen } from './recipients/AddRecipientPortalScreen';
import { AddRemitRecipientScreen } from './recipients/AddRemitRecipientScreen';
import { RecipientDetail } from './recipients/RecipientDetail';
import { RemitInputScreen } from './transfer/RemitInputScreen';

const RemitStack = () => <FeatureStack name={Routes.RemitStack} initialRouteName={Routes.RemitInput} />;

export const screens = {
  RemitStack,
  RemitInput: RemitInputScreen,
  OverseaTransferLimit: SetOverseaTransferLimitScreen,
  RemitInstructionInput: RemitInstructionInputScreen,
  RemitInstructionDetail: RemitInstructionDetailScreen,
  RemitComplete: RemitCompleteScreen,
  AddRemitRecipient: AddRemitRecipientScreen,
  AddRecipientPortal: AddRecipientPortalScreen,
  RemitRecipientDetail: RecipientDetail,
  RemitReceipt: RemitReceiptScreen,
};
