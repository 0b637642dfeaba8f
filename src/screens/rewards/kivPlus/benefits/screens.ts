import { KivPlusWelcomeScreen } from '../welcome/KivPlusWelcomeScreen';
import { KivPlusBenefitScreen } from './KivPlusBenefitScreen';

export const screens = { KivPlusBenefitScreen, KivPlusWelcome: KivPlusWelcomeScreen };
