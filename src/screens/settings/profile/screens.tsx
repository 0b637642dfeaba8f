/*
 * Gathers the profile screens in one module, which `feature.ts` imports on demand and matches to
 * its routes by key. Importing one screen from here therefore loads them all. The two tax stacks
 * are defined here as well, as they consist only of a name and a first screen.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import {
  EditMailingAddressScreen,
  EditResidentialAddressScreen,
  StructuredAddressEditMailingScreen,
  StructuredAddressEditScreen,
} from './address/addressScreens';
import { StructuredAddressMigration } from './address/StructuredAddressMigration';
import { PersonalDetailsScreen } from './details/PersonalDetailsScreen';
import { EditGreenCardScreen } from './edits/EditGreenCardScreen';
import { EditNationalityScreen } from './edits/EditNationalityScreen';
import { EditNicknameScreen } from './edits/EditNicknameScreen';
import { EditOccupationScreen } from './edits/EditOccupationScreen';
import { EditTaxInfoScreen } from './tax/EditTaxInfoScreen';
import { EditTaxForceUpdateMenu, EditTaxForceUpdateReason, EditTaxForceUpdateScreen } from './tax/forceUpdateScreens';
import { EditTaxInfoReason } from './tax/ReasonForm';

/**
 * Starts on `EditTaxInfo`. Its screens are not listed here: `feature.ts` assigns them through
 * `stacks`.
 */
function EditTaxUpdateStack() {
  return <FeatureStack name={Routes.EditTaxUpdateStack} initialRouteName={Routes.EditTaxInfo} />;
}

/**
 * Starts on the menu, which is see-through like the stack itself, so the customer still sees the
 * screen they came from.
 */
function EditTaxForceUpdateStack() {
  return <FeatureStack name={Routes.EditTaxForceUpdateStack} initialRouteName={Routes.EditTaxForceUpdateMenu} />;
}

/**
 * The keys are route names and must match those given to `routesOf` in `feature.ts`, even where
 * the component is called something else, as with `EditNickname` and `EditNicknameScreen`. The
 * phone number and email screens are absent because that file loads them directly.
 */
export const screens = {
  PersonalDetailsScreen: PersonalDetailsScreen,
  EditNickname: EditNicknameScreen,
  EditOccupation: EditOccupationScreen,
  EditNationality: EditNationalityScreen,
  EditGreenCard: EditGreenCardScreen,
  EditResidentialAddress: EditResidentialAddressScreen,
  EditMailingAddress: EditMailingAddressScreen,
  StructuredAddressMigration: StructuredAddressMigration,
  StructuredAddressEdit: StructuredAddressEditScreen,
  StructuredAddressEditMailing: StructuredAddressEditMailingScreen,
  EditTaxUpdateStack,
  EditTaxInfo: EditTaxInfoScreen,
  EditTaxInfoReason: EditTaxInfoReason,
  EditTaxForceUpdateStack,
  EditTaxForceUpdateMenu: EditTaxForceUpdateMenu,
  EditTaxForceUpdate: EditTaxForceUpdateScreen,
  EditTaxForceUpdateReason: EditTaxForceUpdateReason,
};
