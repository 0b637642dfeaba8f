/*
 * Puts the offer from `useFpsOffer` into a drawer; `onRegistered` goes to the hook, the other
 * props to the drawer.
 */
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { useFpsOffer } from './useFpsOffer';

type Props = { isVisible: boolean; onDismiss: () => void; afterDismiss?: () => void; onRegistered: () => void };

export function FpsRegistrationDrawer({ onRegistered, ...drawer }: Props) {
  const { content, primaryBtn } = useFpsOffer(onRegistered);
  return (
    <ScrollViewDrawer {...drawer} primaryBtn={primaryBtn}>
      {content}
    </ScrollViewDrawer>
  );
}
