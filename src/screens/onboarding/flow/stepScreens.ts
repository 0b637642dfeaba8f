import type { ComponentType } from 'react';
import type { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { FewMoreSteps } from '../animatedContent/FewMoreSteps';
import { Confirmation } from '../confirmation/Confirmation';
import { MarketingTracking } from '../consents/MarketingTracking';
import { PersonalDataConsent } from '../consents/PersonalDataConsent';
import { PushNotificationV2 } from '../consents/PushNotificationV2';
import { ReverseMarketingConsent } from '../consents/ReverseMarketingConsent';
import { NicknameEmailPhone } from '../contact/NicknameEmailPhone';
import { PhoneNumberVerify } from '../contact/PhoneNumberVerify';
import { SignupNotApplicableScreen } from '../identity/SignupNotApplicableScreen';
import { CnidScan, EepScan, HkidScan } from '../identity/scanSteps';
import { SelectInvitationCodeRewardType } from '../invitation/SelectInvitationCodeRewardType';
import { questionSteps } from '../questions/questionSteps';
import { BiometricEnrollment } from '../security/BiometricEnrollment';
import { Password } from '../security/Password';

/** What the flow screen shows below its bar in each state. */
export const stepScreens: Partial<Record<OnboardingStates, ComponentType>> = {
  ...questionSteps,
  NICKNAME_EMAIL_PHONE: NicknameEmailPhone,
  NICKNAME_EMAIL_PHONE_CNID: NicknameEmailPhone,
  PHONE_NUMBER_VERIFY: PhoneNumberVerify,
  SET_PASSWORD: Password,
  BIOMETRIC_ENROLLMENT: BiometricEnrollment,
  INVITATION_CODE_REWARD_TYPE: SelectInvitationCodeRewardType,
  PERSONAL_DATA_CONSENT: PersonalDataConsent,
  HKID_SCAN: HkidScan,
  CNID_SCAN: CnidScan,
  EEP_SCAN: EepScan,
  NOT_APPLICABLE: SignupNotApplicableScreen,
  FEW_MORE_STEPS: FewMoreSteps,
  REVERSE_MARKETING_CONSENT: ReverseMarketingConsent,
  MARKETING_TRACKING: MarketingTracking,
  ENABLE_PUSH_NOTIFICATIONS: PushNotificationV2,
  CONFIRMATION_SCREEN: Confirmation,
};
