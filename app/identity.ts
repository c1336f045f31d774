import { device } from '@/platform/device/device';

// This build is the research app, whatever id it was installed under. Import this file first: other modules read the id
// while they load.
device.setBundleId('com.norvale.quorid');
