/*
 * Builds the note on where prices come from and the drawer with the longer explanation. The two
 * are returned as separate elements, so that the caller places each of them, but they share one
 * visibility state: the link in the note opens the drawer.
 */
import './texts';
import { spaceAfter } from '#/components/strings/spaceAfter';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';

/** Where the prices come from, and the drawer that says more. */
export function useRefinitivDisclaimer() {
  const t = useTranslation();
  // Lives in the component that calls the hook, so each caller has a drawer of its own.
  const drawer = useIsVisible();

  // Dismissing the drawer and pressing the back button both hide it through the same state.
  return {
    disclaimer: (
      <Text type="Label2LightGrey700" textAlign="center">
        {spaceAfter(t('investments.refinitivDisclaimer.description'))}
        <TextLink text={t('investments.refinitivDisclaimer.link')} type="Label2LightGrey700" onPress={drawer.show} />
      </Text>
    ),
    modal: (
      <ScrollViewDrawer
        isVisible={drawer.isVisible}
        title={t('investments.refinitivDisclaimer.drawer.header')}
        onDismiss={drawer.hide}
        onBackButtonPress={drawer.hide}
        scrollViewProps={{ tabIndex: 0 }}
      >
        <Text type="BodyLightGrey700" px="L">
          {t('investments.refinitivDisclaimer.drawer.content')}
        </Text>
      </ScrollViewDrawer>
    ),
  };
}
