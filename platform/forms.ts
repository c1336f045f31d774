/**
 * Each module of this folder has a form for phones (`x.ts`), one for browsers (`x.web.ts`) and one for tests
 * (`x.fake.ts`); a missing one means that the next to the left serves. The types are those of the phone's form: this
 * list fails to compile when another form lacks an export or differs in type.
 */
type Forms<Phone, _Other extends Phone, _Another extends Phone = Phone> = Phone;

export type AllForms = [
  Forms<typeof import('./appState'), typeof import('./appState.web'), typeof import('./appState.fake')>,
  Forms<
    typeof import('./authentication'),
    typeof import('./authentication.web'),
    typeof import('./authentication.fake')
  >,
  Forms<typeof import('./backButton'), typeof import('./backButton.web'), typeof import('./backButton.fake')>,
  Forms<typeof import('./bitmap'), typeof import('./bitmap.web'), typeof import('./bitmap.fake')>,
  Forms<typeof import('./clipboard'), typeof import('./clipboard.web'), typeof import('./clipboard.fake')>,
  Forms<typeof import('./deferredLinks'), typeof import('./deferredLinks.fake')>,
  Forms<typeof import('./device'), typeof import('./device.web'), typeof import('./device.fake')>,
  Forms<typeof import('./dialogs'), typeof import('./dialogs.web'), typeof import('./dialogs.fake')>,
  Forms<typeof import('./extensionBridge'), typeof import('./extensionBridge.fake')>,
  Forms<typeof import('./haptics'), typeof import('./haptics.web'), typeof import('./haptics.fake')>,
  Forms<typeof import('./htmlPage'), typeof import('./htmlPage.web')>,
  Forms<typeof import('./keyboardFocus'), typeof import('./keyboardFocus.web')>,
  Forms<typeof import('./layoutDirection'), typeof import('./layoutDirection.web')>,
  Forms<typeof import('./links'), typeof import('./links.web'), typeof import('./links.fake')>,
  Forms<typeof import('./locale'), typeof import('./locale.web'), typeof import('./locale.fake')>,
  Forms<
    typeof import('./nativeConfiguration'),
    typeof import('./nativeConfiguration.web'),
    typeof import('./nativeConfiguration.fake')
  >,
  Forms<typeof import('./network'), typeof import('./network.web'), typeof import('./network.fake')>,
  Forms<
    typeof import('./photoPermissions'),
    typeof import('./photoPermissions.web'),
    typeof import('./photoPermissions.fake')
  >,
  Forms<typeof import('./picture'), typeof import('./picture.web'), typeof import('./picture.fake')>,
  Forms<typeof import('./push'), typeof import('./push.web'), typeof import('./push.fake')>,
  Forms<typeof import('./randomBytes'), typeof import('./randomBytes.web')>,
  Forms<typeof import('./refreshControl'), typeof import('./refreshControl.web')>,
  Forms<typeof import('./registerRoot'), typeof import('./registerRoot.web')>,
  Forms<typeof import('./restart'), typeof import('./restart.web')>,
  Forms<typeof import('./share'), typeof import('./share.web'), typeof import('./share.fake')>,
  Forms<typeof import('./slider'), typeof import('./slider.web')>,
  Forms<typeof import('./storage'), typeof import('./storage.web'), typeof import('./storage.fake')>,
  Forms<typeof import('./testFlags'), typeof import('./testFlags.fake')>,
  Forms<typeof import('./touchable'), typeof import('./touchable.web')>,
  Forms<typeof import('./video'), typeof import('./video.web'), typeof import('./video.fake')>,
  Forms<typeof import('./webPage'), typeof import('./webPage.web'), typeof import('./webPage.fake')>,
];
