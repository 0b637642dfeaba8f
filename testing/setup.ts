import { configure } from '@testing-library/react-native';
import { setUpTests } from 'react-native-reanimated';

setUpTests();

// A wait ends as soon as it may. The first login of a fresh clone compiles every feature's record meanwhile.
configure({ asyncUtilTimeout: 60_000 });
