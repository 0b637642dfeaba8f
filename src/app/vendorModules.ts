import { config } from '#/core/config/config';
import { configureVendorModules } from '#/platform/standIns/chooseModule';

// A build that links a vendor's SDK lists its module here. Every other facility runs on our stand-in.
configureVendorModules({ modules: {}, allowStandIns: config.allowStandIns });
