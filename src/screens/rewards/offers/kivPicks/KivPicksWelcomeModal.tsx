/*
 * Welcomes a new member in a popup with a picture, a title and a description. Visibility is the
 * parent's to control: the popup only reports that it should close, and its button does the same
 * as dismissing it.
 */
import '../texts';
import { View } from 'react-native';
import { AutoHeightImage } from '#/components/carousel/AutoHeightImage';
import { useContentPicture } from '#/components/hooks/useContentPicture';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { PICTURE_RATIO } from './PICTURE_RATIO';

function WelcomePicture() {
  const uri = useContentPicture('cards.kivPicks.enrolment.welcomeModal.image.url');
  // The picture needs a width in numbers, which is known only after layout. The wrapper is
  // therefore drawn even without a picture, so that it can be measured.
  const { width, onLayout } = useComponentLayout();
  return (
    <View onLayout={onLayout} style={{ width: '100%' }}>
      {width > 0 && uri ? <AutoHeightImage source={{ uri }} width={width} usualRatio={PICTURE_RATIO} /> : null}
    </View>
  );
}

/** Greets whoever has just joined KivPicks. */
export function KivPicksWelcomeModal({ isVisible, onCancel }: { isVisible: boolean; onCancel: () => void }) {
  const t = useTranslation();
  return (
    <PopupAlert
      isVisible={isVisible}
      aboveComponent={<WelcomePicture />}
      title={t('cards.kivPicks.enrolment.welcomeModal.title')}
      description={t('cards.kivPicks.enrolment.welcomeModal.description')}
      primaryButton={{ label: t('cards.kivPicks.enrolment.welcomeModal.cta.view'), onPress: onCancel }}
      onCancel={onCancel}
    />
  );
}
