import { walkPhone } from '../walkPhone';

walkPhone(5);
