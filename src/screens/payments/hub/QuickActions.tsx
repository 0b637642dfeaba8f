/*
 * Draws the hub's quick actions as coloured cards in a row that scrolls sideways.
 * `getQuickActions` picks the actions and their order from the options and the locale, and the
 * parent decides what each one does. The component itself only turns an action into a card.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { GradientPatternCard } from '#/components/gradientShapes/GradientPatternCard';
import { PressableCard } from '#/components/pressableCard/PressableCard';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Module } from '#/designKit/moduleContainer/Module';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getQuickActions, type QuickAction, type QuickActionOptions } from './quickActionTable';

const ICON_SIZE = 36;
/**
 * Exported so that the hub's skeleton can be as high as the cards that replace it.
 */
export const QUICK_ACTION_HEIGHT = 112;

/**
 * `onPress` is called once for each card while rendering, and the function it returns handles the
 * press. Work such as tracking belongs in that inner function, or it would run on each render.
 */
type Props = QuickActionOptions & { onPress: (action: QuickAction) => () => void };

/**
 * Everything except `onPress` is passed to `getQuickActions` as it is, so a new option needs no
 * change here.
 */
export function QuickActions({ onPress, ...options }: Props) {
  const t = useTranslation();
  const locale = useLocale();

  // The analytics event serves as the React key, so two actions in one row must not share an
  // event.
  return (
    <Module headerTitle={t('payment.actionHub.quickAction.title')} moduleBodyStyle={styles.body}>
      <SidewaysScrollView contentContainerStyle={styles.row}>
        {getQuickActions(options, locale).map((action) => (
          <PressableCard
            key={action.analyticsEvent}
            borderRadius={Theme.borderRadius.xl}
            overlayOpacity={0.1}
            disableShadow
            accessibilityLabel={t(action.description)}
            onPress={onPress(action)}
          >
            <GradientPatternCard gradient={action.backgroundGradientColor} direction="bottomToTop" style={styles.card}>
              <Icon name={action.icon} size={ICON_SIZE} color={Colors.Primary.white} />
              <View style={styles.label}>
                <Text type="Label1BoldWhite" textAlign="center" numberOfLines={2}>
                  {t(action.description)}
                </Text>
              </View>
            </GradientPatternCard>
          </PressableCard>
        ))}
      </SidewaysScrollView>
    </Module>
  );
}

/**
 * The negative margin of `Spacings.L` undoes the padding of the hub's scroll view, and the row
 * adds the same amount inside. The first card therefore lines up with the other modules at rest,
 * yet the cards can scroll right to the edge. The label's minimum height keeps the icons level
 * when texts differ in length.
 */
const styles = StyleSheet.create({
  // The cards run to the screen's edges.
  body: {
    padding: 0,
    marginHorizontal: -Spacings.L,
    borderRadius: 0,
    backgroundColor: Colors.Primary.transparent,
    boxShadow: [],
  },
  row: { gap: Spacings.S, paddingHorizontal: Spacings.L },
  card: {
    width: 96,
    height: QUICK_ACTION_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.XS,
    padding: Spacings.XS,
  },
  label: { minHeight: Spacings.XXL, justifyContent: 'center' },
});
