/** The phone's native modules, by the names that the libraries ask for. One that isn't here isn't installed. */
export { NativeAnimatedModule, NativeAnimatedTurboModule } from './animated.ts';
export {
  ExpoApplication,
  ExpoAsset,
  ExpoFontLoader,
  ExpoInAppUpdates,
  ExponentConstants,
  ExpoSplashScreen,
  ExpoStoreReview,
  ExpoUpdates,
} from './app.ts';
export { ReactNativeBlobUtil } from './blobUtil.ts';
export {
  ExpoClipboard,
  ExpoCrypto,
  ExpoCryptoAES,
  ExpoLocation,
  IntentAndroid,
  LinkingManager,
  PermissionsAndroid,
  RNCWebViewModule,
  RNMapsAirModule,
  RNSModule,
} from './device.ts';
export { ExpoFetchModule } from './fetch.ts';
export { FileSystem } from './files.ts';
export {
  NativeRNFBTurboAnalytics,
  NativeRNFBTurboApp,
  NativeRNFBTurboConfig,
  NativeRNFBTurboCrashlytics,
  NativeRNFBTurboMessaging,
} from './firebase.ts';
export { RNGoogleSignin } from './google.ts';
export { ExpoImageManipulator, ExpoVideo, ExpoVideoThumbnails, TextRecognition } from './images.ts';
export { BlobModule, Networking, RNCNetInfo } from './networking.ts';
export {
  ExpoBackgroundNotificationTasksModule,
  ExpoNotificationChannelManager,
  ExpoNotificationPermissionsModule,
  ExpoNotificationScheduler,
  ExpoNotificationsEmitter,
  ExpoNotificationsHandlerModule,
  ExpoPushTokenManager,
  ExpoTaskManager,
} from './notifications.ts';
export { ExpoDocumentPicker, ExponentImagePicker, ExpoPrint } from './pickers.ts';
export {
  AccessibilityInfo,
  AccessibilityManager,
  Appearance,
  AppState,
  DeviceInfo,
  I18nManager,
  KeyboardObserver,
  NativeDOMCxx,
  NativeIdleCallbacksCxx,
  NativeMicrotasksCxx,
  NativePerformanceCxx,
  NativeReactNativeFeatureFlagsCxx,
  PlatformConstants,
  RNCSafeAreaContext,
  SoundManager,
  SourceCode,
  StatusBarManager,
} from './reactNative.ts';
export { MixpanelReactNative, RNSentry } from './reporting.ts';
export { RNCAsyncStorage } from './storage.ts';
