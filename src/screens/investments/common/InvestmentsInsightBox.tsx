import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import type { InsightsBoxType } from '#/designKit/insightsBox/InsightsBoxView';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type Props = {
  isVisible: boolean;
  type?: InsightsBoxType;
  title: string;
  description: string;
  /** Towards the element that the box explains. */
  hasPointer?: boolean;
  /** A gap that shows only together with the hint. */
  marginBottom?: number;
  primaryBtn?: ButtonRecord;
  onDismiss?: () => void;
};

/** A hint on an investment screen. Its one button stands under the texts, where its label has room. */
export function InvestmentsInsightBox({ primaryBtn, marginBottom, ...hint }: Props) {
  return (
    <>
      <InsightsBox type="blue" hasPointer={false} borderRadius={Theme.borderRadius.l} {...hint}>
        {primaryBtn && <BoxButton {...primaryBtn} />}
      </InsightsBox>
      {hint.isVisible && marginBottom ? <View style={{ height: marginBottom }} /> : null}
    </>
  );
}

function BoxButton(button: ButtonRecord) {
  return (
    <View style={styles.button}>
      <Button size="SM" type="secondary" {...button} />
    </View>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start', marginTop: Spacings.SM } });
