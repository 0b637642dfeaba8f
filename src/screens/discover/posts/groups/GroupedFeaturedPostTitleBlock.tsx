import { Text } from '#/designKit/text/Text';

/** Where the cover fades into the page. */
export const GroupedFeaturedPostTitleBlock = ({ title, description }: { title: string; description?: string }) => (
  <>
    <Text type="H2BoldBlack" role="heading">
      {title}
    </Text>
    {description?.trim() ? <Text type="Label1LightBlack">{description}</Text> : null}
  </>
);
