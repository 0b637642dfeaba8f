/*
 * Checks how the scroll offset sets the header's height, within the range of the stops and beyond
 * both ends.
 */
import { render, screen } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { campaignHeaderWithImage } from './campaignHeaderWithImage';

/**
 * Created once, outside the tests, so that the component's type stays the same between renders.
 */
const Header = campaignHeaderWithImage({ image: 'promotions' });

// -115 is halfway to the stop at -230, hence halfway from 220 to 450; -400 and 300 are held at the
// end values.
test.each([
  [-400, 450],
  [-115, 335],
  [0, 220],
  [300, 136],
])('scrolled to %p the picture is %p high', async (offset, height) => {
  await render(<Header scrollValue={makeMutable(offset)} />);
  expect(screen.getByTestId('CampaignHeader')).toHaveStyle({ height });
});
