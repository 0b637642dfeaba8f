import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { BackButtonProps } from '#/designKit/topNavBar/slots';

/** Where an old link leads when its offer or campaign is no longer there. */
export const NotFoundPage = (texts: { title: string; description: string }) => (
  <FlowWrapper hasHeader isTransparent leftComponent={BackButtonProps}>
    <NoItemsView imageType="promotions" {...texts} />
  </FlowWrapper>
);
