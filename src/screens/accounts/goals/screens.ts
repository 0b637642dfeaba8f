/*
 * Gathers the goal screens under their route names in one module, which `routes.ts` imports on
 * demand; a renamed route has to change in both places.
 */
import { CreateSavingSubAccountFlow } from './create/CreateSavingSubAccountFlow';
import { DeleteGoalAccountScreen } from './detail/DeleteGoalAccountScreen';
import { EditSubAccountScreen } from './detail/EditSubAccountScreen';
import { SavingSubAccountDetailScreen } from './detail/SavingSubAccountDetailScreen';

export const screens = {
  CreateSubAccount: CreateSavingSubAccountFlow,
  SavingSubAccount: SavingSubAccountDetailScreen,
  EditSubAccount: EditSubAccountScreen,
  DeleteGoalAccount: DeleteGoalAccountScreen,
};
