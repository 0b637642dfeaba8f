import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';

type Props = { message?: string; refetch: () => unknown; backgroundColor?: string };

/** Stands in place of a section whose data failed to load. */
export const DiscoverSectionError = ({ message, refetch, backgroundColor = Colors.Supporting.background }: Props) => (
  <ErrorBlock
    imageSize="MODULE"
    titleWhenOnline={message}
    hideDescription
    onRetryPress={refetch}
    backgroundColor={backgroundColor}
  />
);
