import { JoinByCodeScreen } from './JoinByCodeScreen';
import { RegistrationSuccessScreen } from './RegistrationSuccessScreen';

export const screens = { JoinByCodeScreen, CampaignRegistrationSuccess: RegistrationSuccessScreen };
