/*
 * Wraps a question in a full screen with a navigation bar, without the flow's progress bar. While
 * a step is busy the bar is disabled and the back handler switched on, so both follow the same
 * state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { OnboardingNavBar } from '../../flow/OnboardingNavBar';
import { useIsStepBusy } from '../../flow/useIsStepBusy';

type Props = { navLeftIcon?: KivIconName; children: ReactNode };

/** A step, opened from the review to change its answer. */
export function UpdateOnboardingScreenTemplate({ navLeftIcon = 'close', children }: Props) {
  const isLoadingApi = useIsStepBusy();
  // The flag is inverted: the handler is active during a request and off the rest of the time.
  useBackHandler({ isDisabled: !isLoadingApi });

  return (
    <View style={styles.screen}>
      <OnboardingNavBar
        canGoBack
        onBackPress={() => NavigationService.goBack()}
        leftIcon={navLeftIcon}
        showProgressBar={false}
        isDisabled={isLoadingApi}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Primary.white } });
