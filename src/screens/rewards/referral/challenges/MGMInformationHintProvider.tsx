/*
 * Keeps one drawer for everything beneath it and hands its controls down through the context, so
 * that a descendant names a subject and the matching title and text appear. Visibility and subject
 * are separate states: hiding leaves the subject as it was.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import {
  MGMInformationHintV3ContextContent as Hints,
  MGMInformationHintV3Context,
} from './MGMInformationHintV3Context';
import './texts';

export function MGMInformationHintProvider({ children }: { children: ReactNode }) {
  const t = useTranslation();
  const [drawerVisible, setDrawerVisible] = useState(false);
  const [drawerContent, setDrawerContent] = useState<Hints>(Hints.SPENDING);
  const hideDrawer = () => setDrawerVisible(false);
  // Whatever is not NEW_FUND gets the spending texts, so a further subject needs a branch here and
  // its own title and text keys.
  const subject = drawerContent === Hints.NEW_FUND ? 'NEW_FUND' : 'SPENDING';

  function showDrawer(content: Hints) {
    setDrawerContent(content);
    setDrawerVisible(true);
  }
  return (
    <MGMInformationHintV3Context value={{ showDrawer, hideDrawer, drawerVisible, drawerContent }}>
      {children}
      <MoreInfoDrawer
        title={t(`discover.mgm.hint.${subject}.title`)}
        infoText={t(`discover.mgm.hint.${subject}.text`)}
        isVisible={drawerVisible}
        onDismiss={hideDrawer}
      />
    </MGMInformationHintV3Context>
  );
}
