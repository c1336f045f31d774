/**
 * Each module of this folder has a form for phones (`x.ts`), one for browsers (`x.web.ts`) and one for tests
 * (`x.fake.ts`); a missing one means that the next to the left serves. The types are those of the phone's form: this
 * list fails to compile when another form lacks an export or differs in type.
 */
type Forms<Phone, _Other extends Phone, _Another extends Phone = Phone> = Phone;

/**
 * The check lies in the constraints of `Forms`: each later argument must be assignable to the
 * first. The third defaults to the phone's form, so an entry with two arguments checks just one
 * other form, be it the browser's or the fake. Extra exports pass, such as `photoLibrary` in the
 * fake of `photoPermissions`, and so does a function with fewer parameters, such as the fake
 * `bitmapWidth`. `typeof import` is erased when compiling, so the list loads none of these modules
 * at run time. A module is compared only if it has an entry here, so a new one must be added by
 * hand.
 */
export type AllForms = [
  Forms<
    typeof import('./device/appState'),
    typeof import('./device/appState.web'),
    typeof import('./device/appState.fake')
  >,
  Forms<
    typeof import('./services/authentication'),
    typeof import('./services/authentication.web'),
    typeof import('./services/authentication.fake')
  >,
  Forms<
    typeof import('./device/backButton'),
    typeof import('./device/backButton.web'),
    typeof import('./device/backButton.fake')
  >,
  Forms<typeof import('./media/bitmap'), typeof import('./media/bitmap.web'), typeof import('./media/bitmap.fake')>,
  Forms<
    typeof import('./device/clipboard'),
    typeof import('./device/clipboard.web'),
    typeof import('./device/clipboard.fake')
  >,
  Forms<typeof import('./services/deferredLinks'), typeof import('./services/deferredLinks.fake')>,
  Forms<typeof import('./device/device'), typeof import('./device/device.web'), typeof import('./device/device.fake')>,
  Forms<typeof import('./views/dialogs'), typeof import('./views/dialogs.web'), typeof import('./views/dialogs.fake')>,
  Forms<typeof import('./device/extensionBridge'), typeof import('./device/extensionBridge.fake')>,
  Forms<
    typeof import('./device/haptics'),
    typeof import('./device/haptics.web'),
    typeof import('./device/haptics.fake')
  >,
  Forms<typeof import('./views/htmlPage'), typeof import('./views/htmlPage.web')>,
  Forms<typeof import('./views/keyboardFocus'), typeof import('./views/keyboardFocus.web')>,
  Forms<typeof import('./views/layoutDirection'), typeof import('./views/layoutDirection.web')>,
  Forms<typeof import('./device/links'), typeof import('./device/links.web'), typeof import('./device/links.fake')>,
  Forms<typeof import('./device/locale'), typeof import('./device/locale.web'), typeof import('./device/locale.fake')>,
  Forms<
    typeof import('./device/nativeConfiguration'),
    typeof import('./device/nativeConfiguration.web'),
    typeof import('./device/nativeConfiguration.fake')
  >,
  Forms<
    typeof import('./device/network'),
    typeof import('./device/network.web'),
    typeof import('./device/network.fake')
  >,
  Forms<
    typeof import('./media/photoPermissions'),
    typeof import('./media/photoPermissions.web'),
    typeof import('./media/photoPermissions.fake')
  >,
  Forms<typeof import('./views/pageData'), typeof import('./views/pageData.web')>,
  Forms<typeof import('./media/picture'), typeof import('./media/picture.web'), typeof import('./media/picture.fake')>,
  Forms<typeof import('./services/push'), typeof import('./services/push.web'), typeof import('./services/push.fake')>,
  Forms<typeof import('./device/randomBytes'), typeof import('./device/randomBytes.web')>,
  Forms<typeof import('./views/refreshControl'), typeof import('./views/refreshControl.web')>,
  Forms<typeof import('./startup/registerRoot'), typeof import('./startup/registerRoot.web')>,
  Forms<typeof import('./startup/restart'), typeof import('./startup/restart.web')>,
  Forms<typeof import('./device/share'), typeof import('./device/share.web'), typeof import('./device/share.fake')>,
  Forms<typeof import('./views/slider'), typeof import('./views/slider.web')>,
  Forms<
    typeof import('./device/storage'),
    typeof import('./device/storage.web'),
    typeof import('./device/storage.fake')
  >,
  Forms<typeof import('./device/testFlags'), typeof import('./device/testFlags.fake')>,
  Forms<typeof import('./views/touchable'), typeof import('./views/touchable.web')>,
  Forms<typeof import('./media/video'), typeof import('./media/video.web'), typeof import('./media/video.fake')>,
  Forms<typeof import('./views/webPage'), typeof import('./views/webPage.web'), typeof import('./views/webPage.fake')>,
];
