import { walkPhone } from '../walkPhone';

walkPhone(4);
