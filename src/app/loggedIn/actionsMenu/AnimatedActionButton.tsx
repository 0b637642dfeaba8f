import '../texts';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { BOTTOM_TAB_HEIGHT, getTabBarIconSize } from '#/components/bottomTabBar/sizes';
import { useTabBarBottomSpacing } from '#/components/bottomTabBar/useTabBarBottomSpacing';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { KRVModal } from '#/designKit/modal/KRVModal';
import type { ModalProgress } from '#/designKit/modal/types';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { ActionDisc } from './ActionDisc';
import { SubActionButton } from './SubActionButton';
import { getSubActionLayout } from './subActionLayout';
import { useSubActions } from './useSubActions';

type Props = {
  isExpanded: boolean;
  isDarkMode: boolean;
  onToggle: () => void;
  onClose: () => void;
  onAfterClose: () => void;
};

/** The actions button in its place on the bar, with the actions spread out above it. */
export function AnimatedActionButton({ isExpanded, isDarkMode, onToggle, onClose, onAfterClose }: Props) {
  const t = useTranslation();
  const { width } = useDimensions();
  const bottomSpacing = useTabBarBottomSpacing();
  const actions = useSubActions();
  const layout = getSubActionLayout(actions.length, width);

  return (
    <KRVModal
      isVisible={isExpanded}
      aria-label={t('common.tabs.actions')}
      onBackgroundPress={onClose}
      onBackButtonPress={onClose}
      afterDismiss={onAfterClose}
    >
      {(progress) => (
        <View style={[styles.menu, { height: layout.height, marginBottom: bottomSpacing }]}>
          {actions.map((action, index) => (
            <SubActionButton
              key={action.label}
              {...action}
              place={layout.placeOf(index)}
              isOpen={isExpanded}
              isDarkMode={isDarkMode}
            />
          ))}
          <View style={styles.bar}>
            <ActionDisc aria-label={t('common.cta.close')} aria-expanded={isExpanded} onPress={onToggle}>
              <OpenFace progress={progress} />
            </ActionDisc>
          </View>
        </View>
      )}
    </KRVModal>
  );
}

function OpenFace({ progress }: { progress: ModalProgress }) {
  const { select } = useDimensions();
  const turn = useReducedMotion() ? 0 : 90;
  const reveal = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ rotate: `${(progress.get() - 1) * turn}deg` }],
  }));

  return (
    <Animated.View style={[styles.face, reveal]}>
      <Icon name="close" size={getTabBarIconSize(select)} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  menu: { justifyContent: 'flex-end', pointerEvents: 'box-none' },
  bar: { height: BOTTOM_TAB_HEIGHT, alignSelf: 'center', justifyContent: 'center' },
  face: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BOTTOM_TAB_HEIGHT,
    backgroundColor: Colors.Primary.white,
  },
});
