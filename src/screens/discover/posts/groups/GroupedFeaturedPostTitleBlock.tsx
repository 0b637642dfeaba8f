import { Text } from '#/designKit/text/Text';

/** On the dark foot of the cover. */
export const GroupedFeaturedPostTitleBlock = ({ title, description }: { title: string; description?: string }) => (
  <>
    <Text type="H2BoldWhite" role="heading" allowFontScaling={false}>
      {title}
    </Text>
    {description?.trim() ? (
      <Text type="Label1LightWhite" allowFontScaling={false}>
        {description}
      </Text>
    ) : null}
  </>
);
