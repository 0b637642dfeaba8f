/*
 * Gathers two screens under the keys KivPlusBenefitScreen and KivPlusWelcome.
 */
import { KivPlusWelcomeScreen } from '../KivPlusWelcomeScreen';
import { KivPlusBenefitScreen } from './KivPlusBenefitScreen';

export const screens = { KivPlusBenefitScreen, KivPlusWelcome: KivPlusWelcomeScreen };
