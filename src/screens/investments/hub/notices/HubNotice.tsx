import { View } from 'react-native';
import { InsightsBox, type InsightsBoxProps } from '#/designKit/insightsBox/InsightsBox';
import { Theme } from '#/designKit/theme/Theme';

type Props = Pick<InsightsBoxProps, 'isVisible' | 'title' | 'description' | 'primaryBtn' | 'onDismiss'> & {
  /** A gap that shows only together with the notice. */
  marginBottom?: number;
};

/** A notice among the hub's cards, which points at nothing. */
export function HubNotice({ marginBottom, ...notice }: Props) {
  return (
    <>
      <InsightsBox type="blue" hasPointer={false} borderRadius={Theme.borderRadius.xl} {...notice} />
      {notice.isVisible && marginBottom ? <View style={{ height: marginBottom }} /> : null}
    </>
  );
}
