import { walkPhone } from '../walkPhone';

walkPhone(2);
