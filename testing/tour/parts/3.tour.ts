import { walkPhone } from '../walkPhone';

walkPhone(3);
