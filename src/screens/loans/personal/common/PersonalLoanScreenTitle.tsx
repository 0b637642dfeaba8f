import { Text } from '#/designKit/text/Text';

export const PersonalLoanScreenTitle = ({ title }: { title: string }) => (
  <Text type="H3LightGrey700" role="heading" textAlign="center" mt="M" mb="S">
    {title}
  </Text>
);
