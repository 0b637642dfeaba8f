/*
 * Closes the laisee card with a button that opens the laisee's own screen. The activity id is
 * handed on as a route parameter, and the screen comes in from the bottom. The component holds no
 * state and loads nothing itself.
 */
import '#/domain/activities/detail/texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { MODULE_BODY_BORDER_RADIUS } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';

export function LaiseeFooter({ activityId }: { activityId: string }) {
  const t = useTranslation();
  const open = () =>
    NavigationService.navigateWithParams(Routes.LaiseeDetails, {
      activityId,
      navAnimation: NavigationAnimation.FromBottom,
    });

  return (
    <View style={styles.band}>
      <Button type="secondary" size="SM" label={t('transactions.activityDetail.viewLaisee')} onPress={open} />
    </View>
  );
}

/**
 * The white band rounds only its lower corners, with the same radius as module bodies, so that it
 * can join straight onto white content above it.
 */
const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    paddingBottom: Spacings.M,
    borderBottomLeftRadius: MODULE_BODY_BORDER_RADIUS,
    borderBottomRightRadius: MODULE_BODY_BORDER_RADIUS,
    backgroundColor: Colors.Primary.white,
  },
});
