/*
 * Shows the picked photo large and centred, marked as chosen by a badge in its corner.
 */
import { Image, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { PickedImage } from '#/domain/accounts/avatar/avatarStore';
import { SelectionBadge } from './SelectionBadge';
import './texts';

const SIDE_SPACE = 55;

export function GoalAvatarPreview({ image }: { image: PickedImage }) {
  const t = useTranslation();
  const styles = useStyles();

  return (
    <View style={styles.frame}>
      <Image
        accessible
        aria-label={t('accounts.avatar.chosenPhoto')}
        source={{ uri: image.uri }}
        resizeMode="cover"
        style={styles.photo}
      />
      <SelectionBadge inset={Spacings.M} />
    </View>
  );
}

/**
 * The frame shrinks to the photo, which puts the badge on the photo's corner and not at the
 * screen's edge. At a width of 390 the photo is 390 − 110 = 280 wide and about 209 high.
 */
const useStyles = createDynamicStyleSheet(({ width }) => ({
  frame: { alignSelf: 'center', marginVertical: 25 },
  photo: { width: width - 2 * SIDE_SPACE, aspectRatio: 261 / 195, borderRadius: Theme.borderRadius.xl },
}));
