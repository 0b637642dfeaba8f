// The other entry would take the app down after each leg of the tour.
import { configure } from '@testing-library/react-native/pure';

// A wait ends as soon as it may. The first login of a fresh clone compiles every feature's record meanwhile.
configure({ asyncUtilTimeout: 60_000 });
