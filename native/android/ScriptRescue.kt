package modules.scriptrescue

import android.content.Context
import android.os.SystemClock
import com.otahotupdate.OtaHotUpdate
import com.rnhotupdate.Common

/** As long as a cheap phone may need to show its first screen. */
private const val WATCHED_MS = 10_000L

/**
 * Drops a script update that crashes the application in its first seconds, else it would do so at every start: the next
 * one runs the scripts of the package. The updater's own rescue ends after two seconds, and may go back to an update
 * that was made for an older package.
 */
object ScriptRescue {
  fun getBundle(context: Context): String {
    val bundle = OtaHotUpdate.bundleJS(context, false)
    if (bundle.startsWith("/")) watchStart(context)
    return bundle
  }

  private fun watchStart(context: Context) {
    val startedAt = SystemClock.elapsedRealtime()
    val usual = Thread.getDefaultUncaughtExceptionHandler()
    Thread.setDefaultUncaughtExceptionHandler { thread, error ->
      if (SystemClock.elapsedRealtime() - startedAt < WATCHED_MS) {
        val updater = context.getSharedPreferences(Common.SHARED_PREFERENCE_NAME, Context.MODE_PRIVATE)
        // `commit` writes before the process ends.
        updater.edit().putString(Common.PATH, "").commit()
      }
      usual?.uncaughtException(thread, error)
    }
  }
}
