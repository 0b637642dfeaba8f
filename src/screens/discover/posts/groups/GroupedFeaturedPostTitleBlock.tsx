import { Text } from '#/designKit/text/Text';

/** On the dark foot of the cover. */
export const GroupedFeaturedPostTitleBlock = ({ title, description }: { title: string; description?: string }) => (
  <>
    <Text type="H2BoldWhite" role="heading">
      {title}
    </Text>
    {description?.trim() ? <Text type="Label1LightWhite">{description}</Text> : null}
  </>
);
