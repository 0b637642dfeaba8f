/*
 * Gathers the nine screens for sharing account data and for linking other banks into one object.
 * The imports are static, so loading this module loads them all together.
 */
import { IADSAuthorizeScreen } from './authorising/IADSAuthorizeScreen';
import { IADSSuccessScreen } from './authorising/IADSSuccessScreen';
import { AccountInformationAccessScreen } from './consents/AccountInformationAccessScreen';
import { AccountInformationSharingScreen } from './consents/AccountInformationSharingScreen';
import { InformationConsumerSharingDetailsScreen } from './consents/InformationConsumerSharingDetailsScreen';
import { InformationSharingDetailsScreen } from './consents/InformationSharingDetailsScreen';
import { IADSConsumerScreen } from './linking/IADSConsumerScreen';
import { IADSConsumerSuccessScreen } from './linking/IADSConsumerSuccessScreen';
import { IADSPicsScreen } from './linking/IADSPicsScreen';

/**
 * Shorthand properties take their keys from the component names, so renaming a component also
 * changes the key it is looked up by.
 */
export const screens = {
  AccountInformationSharingScreen,
  AccountInformationAccessScreen,
  InformationSharingDetailsScreen,
  InformationConsumerSharingDetailsScreen,
  IADSAuthorizeScreen,
  IADSSuccessScreen,
  IADSPicsScreen,
  IADSConsumerScreen,
  IADSConsumerSuccessScreen,
};
