import { device } from '@/platform/device/device';

// Whatever id this build was installed under, it is the research app. Other modules read the id while they load, so
// this one comes before them.
device.setBundleId('com.norvale.quorid');
