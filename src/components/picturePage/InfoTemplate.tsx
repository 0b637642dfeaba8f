import type { ReactNode } from 'react';
import type { ImageType } from '#/assets/images/imageTable';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';

type Props = {
  image: ImageType;
  title: string;
  description?: string;
  children?: ReactNode;
  btnLabel: string;
  onBtnPress: () => void;
};

export function InfoTemplate({ image, title, description, children, btnLabel, onBtnPress }: Props) {
  return (
    <UserInputTemplate
      centerVertically
      disableEnteringAnimation
      isFooterBlurred={false}
      imageComponent={<Illustration imageType={image} imageSize="FULL_PAGE" />}
      title={title}
      titleFontType="H3MediumBlack"
      description={description}
      primaryBtn={{ label: btnLabel, onPress: onBtnPress }}
    >
      {children}
    </UserInputTemplate>
  );
}
