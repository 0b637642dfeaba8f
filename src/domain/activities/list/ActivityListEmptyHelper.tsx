/*
 * Draws what stands in place of an empty list: the caller's own element if there is one, else an
 * animated image with a title and a line of text. Whether a filter is applied decides the wording
 * and the animation, and the image size decides the space around them.
 */
import './texts';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { ActivityListFilter } from './ActivityListFilter';
import { isAnyFilterApplied } from './ActivityListFilter';

const FULL_PAGE_OFFSET = 64;

type ImageSize = 'FULL_PAGE' | 'MODULE';

type Props = { imageSize: ImageSize; filter?: ActivityListFilter; emptyStateComponent?: ReactElement };

/**
 * The element given by the caller wins over both wordings, whatever the filter holds. An undefined
 * filter counts as none applied.
 */
export function ActivityListEmptyHelper({ imageSize, filter, emptyStateComponent }: Props) {
  return (
    emptyStateComponent ?? <ActivityListEmptyView imageSize={imageSize} isFilterApplied={isAnyFilterApplied(filter)} />
  );
}

type ViewProps = { imageSize: ImageSize; isFilterApplied?: boolean; titleTS?: TextKey; descriptionTS?: TextKey };

export function ActivityListEmptyView({ imageSize, isFilterApplied = false, titleTS, descriptionTS }: ViewProps) {
  const t = useTranslation();
  const { getResponsiveValue } = useDimensions();
  // A prefix, not a whole key: ".title" and ".description" are joined on below, so texts.ts has to
  // hold both for either prefix. A titleTS or descriptionTS replaces its own half alone.
  const texts = isFilterApplied ? 'transactions.filter.results.noTransactions' : 'transactions.general.noTransactions';

  return (
    <View
      style={imageSize === 'FULL_PAGE' ? { paddingTop: getResponsiveValue(FULL_PAGE_OFFSET, 'height') } : styles.module}
    >
      <NoItemsAnimatedView
        isAnswer={isFilterApplied}
        animationType={isFilterApplied ? 'NoResult' : 'NoActivity'}
        imageSize={imageSize}
        title={t(titleTS ?? `${texts}.title`)}
        description={t(descriptionTS ?? `${texts}.description`)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ module: { paddingVertical: Spacings.L } });
