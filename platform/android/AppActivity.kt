package com.norvale.quorid

import android.content.Context
import android.content.Intent
import android.content.res.Configuration
import android.os.Build
import android.os.Bundle
import com.facebook.react.ReactActivity

/** The result of Expo's photo cropper for a photo that it can't read. */
private const val CROP_ERROR = 204

/** What the app adds to the activity that Expo generates. */
abstract class AppActivity : ReactActivity() {

  override fun attachBaseContext(newBase: Context) {
    super.attachBaseContext(newBase)
    // Android's setting "Bold text" widens texts after React Native has measured them: they would lose their last word.
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) {
      applyOverrideConfiguration(Configuration().apply { fontWeightAdjustment = 0 })
    }
  }

  /**
   * Android repeats the link that opened the app when the user returns to it from the recent apps, or after it was
   * stopped in the background. An old invitation would sign the user out.
   */
  protected fun dropRepeatedLink(savedInstanceState: Bundle?) {
    val isFromRecents = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isFromRecents || savedInstanceState != null) intent.data = null
  }

  override fun onNewIntent(intent: Intent) {
    // If JavaScript can't receive the link yet, it reads it from the activity later.
    setIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onActivityResult(requestCode: Int, resultCode: Int, data: Intent?) {
    // Expo takes the cropper's error for a photo, and the app would crash.
    super.onActivityResult(requestCode, if (resultCode == CROP_ERROR) RESULT_CANCELED else resultCode, data)
  }

  override fun onDestroy() {
    super.onDestroy()
    // When the font size or the language changes, Android starts a new activity in the same process. Expo would tell
    // React Native of this one's end only after that, and photo pickers and links would stop working.
    reactDelegate?.onHostDestroy()
  }
}
