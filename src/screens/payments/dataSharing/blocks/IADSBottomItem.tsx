/*
 * Closes a consent page with a revoke button, a card of dates or just an empty block. `hasRevoke`
 * is decided first and rules out the card. The bottom margin and the style for the tab bar apply
 * in each case.
 */
import '../consents/texts';
import { StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BOTTOM_MARGIN_HEIGHT, REVOKE_BUTTON_WIDTH } from '../constants';
import { IADSDatesList, type IADSDatesListProps } from './IADSDatesList';

/**
 * Built on the props of `IADSDatesList`, so whatever this component does not take out itself
 * passes through to the dates.
 */
type Props = IADSDatesListProps & {
  hasRevoke?: boolean;
  /**
   * Hides the dates card; it has no effect on a revoke button.
   */
  isReadOnly?: boolean;
  isRevoking?: boolean;
  onRevoke?: () => void;
};

/**
 * `ConsentForm` passes none of the first four props, so it gets the dates card.
 */
export function IADSBottomItem({ hasRevoke, isReadOnly, isRevoking, onRevoke, ...dates }: Props) {
  const t = useTranslation();
  const clearOfTabBar = useBottomTabBarAwareStyle();
  const width = useDimensions().getResponsiveValue(REVOKE_BUTTON_WIDTH, 'width');
  // Later styles win in React Native, so a key that `clearOfTabBar` sets replaces the same key in
  // `block`.
  return (
    <View style={[styles.block, clearOfTabBar, hasRevoke && styles.centred]}>
      {hasRevoke && (
        <Button
          type="secondary"
          size="SM"
          width={width}
          label={t('settings.securitySettings.informationSharingDetails.revoke.button')}
          isLoading={isRevoking}
          onPress={onRevoke}
        />
      )}
      {!hasRevoke && !isReadOnly && (
        <Card disableShadow px="M" py="S">
          <IADSDatesList {...dates} />
        </Card>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { marginBottom: BOTTOM_MARGIN_HEIGHT }, centred: { alignItems: 'center' } });
