/*
 * Groups the two introduction screens and the selection screen under the names used as keys.
 */
import { CVP3DebitIntroScreen } from '../intro/CVP3DebitIntroScreen';
import { CVP3IntroScreen } from '../intro/CVP3IntroScreen';
import { CVP3SelectionScreen } from './CVP3SelectionScreen';

export const screens = {
  CVP3Intro: CVP3IntroScreen,
  CVP3DebitIntro: CVP3DebitIntroScreen,
  CVP3Selection: CVP3SelectionScreen,
};
