import { walkPhone } from '../walkPhone';

walkPhone(1);
