/*
 * Holds one title and one description in state, which openModal fills before it shows the drawer.
 * The caller has to render infoModal for anything to appear.
 */
import './texts';
import './infoModalTexts';
import { startTransition, useState } from 'react';
import { useOptionalText } from '#/core/texts/optionalText';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';

/** One drawer that explains whichever module of an explore page the customer asks about. */
export function useExploreInfoModals() {
  const text = useOptionalText();
  const [title, setTitle] = useState('');
  const [description, setDescription] = useState('');
  const { isVisible, show, hide } = useIsVisible();

  // Section "a" and module "b" lead to investments.explore.a.infoModal.b, with .title and
  // .description after it.
  function openModal(section: string, module: string) {
    // The texts come with the page that asks.
    const key = ['investments.explore', section, 'infoModal', module].join('.');
    setTitle(text(`${key}.title`));
    setDescription(text(`${key}.description`));
    // The texts are set outside the transition, so they are not held back with the opening of the
    // drawer.
    startTransition(show);
  }

  const infoModal = (
    <ScrollViewDrawer isVisible={isVisible} title={title} onDismiss={hide} scrollViewProps={{ tabIndex: 0 }}>
      <Text type="BodyLightGrey700" mx="L">
        {description}
      </Text>
    </ScrollViewDrawer>
  );

  return { infoModal, openModal };
}
