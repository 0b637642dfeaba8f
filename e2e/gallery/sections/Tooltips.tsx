/*
 * Shows three kinds of tooltip as gallery specimens, each driven in its own way. The first is lit
 * by local state that its icon sets and its buttons clear. The stacked notes are fixed as visible
 * and need no state. The last is a tour: a hook holds its step and visibility, the wallet view
 * registers itself as a target, and a button marks the tour ready once the tooltips already shown
 * have been asked for.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import { CallBarAwareSafeAreaView } from '#/components/countBadge/CallBarAwareSafeAreaView';
import { Tooltip } from '#/components/spotlight/Tooltip';
import { StackedTooltips } from '#/components/tutorialTooltip/StackedTooltips';
import { TooltipV2 } from '#/components/tutorialTooltip/TooltipV2';
import { useTooltipV2 } from '#/components/tutorialTooltip/useTooltipV2';
import { getAlreadyShownTooltips } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { TooltipKey } from '#/core/state/TooltipKey';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Specimen, useSample } from '../Specimen';

export function Tooltips() {
  const sample = useSample();
  const dispatch = useTypedDispatch();
  const [isLit, setIsLit] = useState(false);
  // The two ref members are taken out because they go to different places, the setter to the
  // wallet view and toolTipRef to TooltipV2. The rest stays together as tour, which supplies step,
  // gradient and handlers.
  const { setToolTipRefWithStep, toolTipRef, ...tour } = useTooltipV2({
    tooltipType: TooltipKey.APP_V2_TUTORIAL,
    shouldRegisterTooltip: true,
  });
  // Decides the label of the primary button, which reads Done when the step equals the maximum and
  // Next otherwise. The press handler is onNextTooltip in both cases, so ending the tour is left
  // to the hook.
  const isLastStep = tour.tooltipStep === tour.maxTooltipStep;

  // The order matters: readiness is set only after the dispatch has been awaited, so the tour
  // isn't marked ready while that work is still under way. If the awaited dispatch throws, the
  // tour stays unready.
  async function startTour() {
    await dispatch(getAlreadyShownTooltips());
    tour.setIsTooltipReady(true);
  }

  // The wallet is registered as the target of step 2. Its ref callback is an inline function, so
  // React calls it again after a re-render, and the setter has to cope with null as well as with
  // the view.
  return (
    <>
      <Specimen name="Tooltip">
        <View style={{ alignItems: 'flex-end' }}>
          <Tooltip
            isVisible={isLit}
            bottomModal
            modalOffsetX={Spacings.SM}
            borderRadius={Spacings.SM}
            highlightedAreaFixedSize={{ width: Spacings.XXL, height: Spacings.XXL }}
            title={sample('Never miss a payment', '不再錯過任何交易')}
            description={sample('Turn on notifications to know when money moves.', '開啟通知，即時掌握戶口動態。')}
            primaryButton={{ label: sample('Turn on', '開啟'), onPress: () => setIsLit(false) }}
            tertiaryButton={{ label: sample('Not now', '暫時不要'), onPress: () => setIsLit(false) }}
          >
            <TouchableIcon iconName="alert" onPress={() => setIsLit(true)} />
          </Tooltip>
        </View>
      </Specimen>
      <Specimen name="StackedTooltips, CallBarAwareSafeAreaView">
        <CallBarAwareSafeAreaView isCallBarAware>
          <StackedTooltips>
            {[
              sample('The market is closed.', '現已收市。'),
              sample('Prices are 15 minutes old.', '報價延遲 15 分鐘。'),
            ].map((note) => ({
              isVisible: true,
              element: (
                <Card disableShadow padding="M">
                  <Text type="Label1LightBlack">{note}</Text>
                </Card>
              ),
            }))}
          </StackedTooltips>
        </CallBarAwareSafeAreaView>
      </Specimen>
      <Specimen name="TooltipV2">
        <View testID="wallet" ref={(view) => setToolTipRefWithStep(view, TooltipKey.APP_V2_TUTORIAL, 2)}>
          <Card gradient="BrandDebit" padding="L" disableShadow>
            <Text type="H4BoldWhite">{sample('My wallet', '我的銀包')}</Text>
          </Card>
        </View>
        <Button type="secondary" label={sample('Start the tour', '開始導覽')} onPress={startTour} />
        <TooltipV2
          isVisible={tour.showTooltip}
          toolTipRef={toolTipRef}
          tooltipType={tour.tooltipType}
          gradient={tour.gradient}
          onCancel={() => tour.setHasClosed(true)}
          tooltipParam={{
            title: sample('Everything in one place', '一切盡在一處'),
            description: sample('Your cards, loans and rewards are in your wallet.', '你的卡、貸款及獎賞都在銀包內。'),
            step: tour.tooltipStep,
            maxSteps: tour.maxTooltipStep,
            isCentered: tour.isTooltipCentered,
            primaryButton: {
              label: isLastStep ? sample('Done', '完成') : sample('Next', '下一步'),
              onPress: tour.onNextTooltip,
            },
            tertiaryButton: { label: sample('Skip', '略過'), onPress: tour.closeTooltip },
          }}
        />
      </Specimen>
    </>
  );
}
