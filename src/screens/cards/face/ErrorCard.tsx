import { useTranslation } from '#/core/texts/useTranslation';
import { DigitalCard } from '#/domain/cards/face/DigitalCard';
import { CardFloatingButton, CardMessage, type RenderActionButton } from './cardControls';
import { CardLayout, ErrorOverlay } from './overlays';
import './texts';

type Props = {
  title: string;
  subtitle: string;
  onRetry: () => void;
  isSlidable?: boolean;
  renderActionButton?: RenderActionButton;
};

function ErrorCardContent({ title, subtitle, onRetry, isSlidable = false, renderActionButton }: Props) {
  const t = useTranslation();
  return (
    <ErrorOverlay>
      <CardLayout>
        <CardMessage
          title={title}
          hint={subtitle}
          onRetry={onRetry}
          retryBtnLabel={t('cards.card.errorOverlay.buttonTitle')}
          renderActionButton={isSlidable ? undefined : renderActionButton}
          theme="light"
        />
      </CardLayout>
      {isSlidable && renderActionButton && <CardFloatingButton renderActionButton={renderActionButton} theme="light" />}
    </ErrorOverlay>
  );
}

export const ErrorCard = (props: Props) => (
  <DigitalCard>
    <ErrorCardContent {...props} />
  </DigitalCard>
);
