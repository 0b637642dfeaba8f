import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { Spacings } from '#/designKit/theme/Spacings';

/** An info button with its drawer. Editors leave it out by leaving its title empty. */
export function Explanation({ title, description }: { title: string; description: string }) {
  const drawer = useIsVisible();
  if (!title.trim()) return null;

  return (
    <>
      <InfoButton paddingLeft={Spacings.XS} onPress={drawer.show} />
      <MoreInfoDrawer title={title} infoText={description} isVisible={drawer.isVisible} onDismiss={drawer.hide} />
    </>
  );
}
