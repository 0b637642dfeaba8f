/*
 * Renders a titled list of steps and fills the placeholders in their texts from one shared map.
 * For the referrer, the first step also gets a button that opens the hint drawer through the
 * context. The drawer belongs to the provider, so the list must sit beneath one for the button to
 * have an effect.
 */
import { use } from 'react';
import { Step, type StepProps } from '#/components/steps/Step';
import { StepsTitle } from '#/components/steps/StepsTitle';
import { formatMessage } from '#/core/texts/formatMessage';
import { useTranslation } from '#/core/texts/useTranslation';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  MGMInformationHintV3ContextContent as Hints,
  MGMInformationHintV3Context,
} from './MGMInformationHintV3Context';
import './texts';

type Item = Pick<StepProps, 'icon' | 'title' | 'content'> & { type?: string | null };

type Props = {
  title?: string;
  titleGradient?: GradientColors;
  items: readonly Item[];
  stringsToInterpolate?: Record<string, string>;
  isReferee: boolean;
};

/**
 * Titles serve as list keys before their placeholders are filled, so they must differ within
 * items. The type matters on the first item alone, since no other step gets a hint.
 */
export function MGMSteps({ title, titleGradient, items, stringsToInterpolate = {}, isReferee }: Props) {
  return (
    <>
      <StepsTitle text={title} gradient={titleGradient} />
      <NonScrollableList
        data={items}
        keyExtractor={({ item }) => item.title}
        renderItem={({ item, index }) => (
          <Step
            icon={item.icon}
            title={formatMessage(item.title, stringsToInterpolate)}
            content={item.content && formatMessage(item.content, stringsToInterpolate)}
            isLastItem={index === items.length - 1}
            extraTitleComponent={!isReferee && index === 0 && <HintButton type={item.type} />}
          />
        )}
      />
    </>
  );
}

/**
 * A missing or unfamiliar type opens the spending hint.
 */
function HintButton({ type }: Pick<Item, 'type'>) {
  const t = useTranslation();
  const { showDrawer } = use(MGMInformationHintV3Context);
  return (
    <IconButton
      icon="moreInfo"
      size={16}
      padding={Spacings.XS}
      aria-label={t('discover.mgm.hint.open')}
      onPress={() => showDrawer(type === 'NEW_FUND' ? Hints.NEW_FUND : Hints.SPENDING)}
    />
  );
}
