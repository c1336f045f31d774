/*
 * Checks which extension events reach a listener and on which platform a fast to edit is looked
 * up, with fakes for the device and the bridge.
 */
import { device } from '@/platform/device/device.fake';
import { emitExtensionEvent, setFastToEdit } from '@/platform/device/extensionBridge.fake';
import { ExtensionManager } from '.';

test('a listener receives known events until it is removed', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const listener = jest.fn();
  const subscription = ExtensionManager.addListener('fast', listener);
  emitExtensionEvent('fast', { type: 'FAST_STARTED', id: '1' });
  // An unknown type causes a warning instead of a call, and the later deletion comes after the
  // removal, so the listener sees one event.
  emitExtensionEvent('fast', { type: 'OTHER' });
  subscription.remove();
  emitExtensionEvent('fast', { type: 'FAST_DELETED', id: '1' });
  expect(listener.mock.calls).toEqual([[{ type: 'FAST_STARTED', id: '1' }]]);
  expect(warn).toHaveBeenCalledWith('Unexpected extension event: OTHER');
});

test('only Android has a fast to edit', async () => {
  setFastToEdit({ id: '1' });
  expect(await ExtensionManager.getFastToEdit()).toEqual({ id: '1' });
  // The bridge still holds the fast, so the null below comes from the platform check alone.
  device.os = 'ios';
  expect(await ExtensionManager.getFastToEdit()).toBeNull();
});
