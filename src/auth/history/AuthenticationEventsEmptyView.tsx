/*
 * Stands in for the event list when there is nothing to show, with a picture and a title set down
 * from the top.
 */
import './texts';
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { useDimensions } from '#/designKit/theme/useDimensions';

/**
 * Goes through getResponsiveValue by height, so the margin on screen need not be 64.
 */
const SPACE_ABOVE = 64;

export function AuthenticationEventsEmptyView() {
  const t = useTranslation();
  const { getResponsiveValue } = useDimensions();

  return (
    <View style={{ marginTop: getResponsiveValue(SPACE_ABOVE, 'height') }}>
      <NoItemsView
        imageType="emptyState"
        imageSize="FULL_PAGE"
        title={t('iam.authenticationEvents.eventList.emptyView.title')}
      />
    </View>
  );
}
