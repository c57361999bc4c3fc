package modules.scriptrescue

import android.content.Context
import android.os.SystemClock
import com.otahotupdate.OtaHotUpdate
import com.rnhotupdate.Common

/** As long as a cheap phone may need to show its first screen. */
private const val WATCHED_MS = 10_000L

/**
 * Drops a script update that crashes the application in its first seconds, else it would do so at every start: the next
 * one runs the scripts of the package. Its path stays in the updater's metadata, by which they know not to install it
 * again. The updater's own rescue ends after two seconds, and may go back to an update that was made for an older
 * package.
 */
object ScriptRescue {
  fun getBundle(context: Context): String {
    val bundle = OtaHotUpdate.bundleJS(context, false)
    if (bundle.startsWith("/")) watchStart(context, bundle)
    return bundle
  }

  private fun watchStart(context: Context, bundle: String) {
    val startedAt = SystemClock.elapsedRealtime()
    val usual = Thread.getDefaultUncaughtExceptionHandler()
    Thread.setDefaultUncaughtExceptionHandler { thread, error ->
      val updater = context.getSharedPreferences(Common.SHARED_PREFERENCE_NAME, Context.MODE_PRIVATE)
      // A newer update may have been installed meanwhile: it has not run yet.
      val isInstalled = updater.getString(Common.PATH, "") == bundle
      if (isInstalled && SystemClock.elapsedRealtime() - startedAt < WATCHED_MS) {
        // `commit` writes before the process ends.
        updater.edit().putString(Common.PATH, "").putString(Common.METADATA, bundle).commit()
      }
      usual?.uncaughtException(thread, error)
    }
  }
}
