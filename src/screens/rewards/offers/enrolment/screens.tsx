/*
 * Gathers the enrolment stack and the two screens of its flow under their route names; the stack
 * begins at the intro.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { KivPicksEnrolmentIntroScreen } from './KivPicksEnrolmentIntroScreen';
import { KivPicksEnrolmentTnCScreen } from './KivPicksEnrolmentTnCScreen';

const KivPicksEnrolmentStack = () => (
  <FeatureStack name="KivPicksEnrolmentStack" initialRouteName="KivPicksEnrolmentIntro" />
);

export const screens = {
  KivPicksEnrolmentStack,
  KivPicksEnrolmentIntro: KivPicksEnrolmentIntroScreen,
  KivPicksEnrolmentTnC: KivPicksEnrolmentTnCScreen,
};
