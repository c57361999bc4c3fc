package modules.webdata

import android.webkit.CookieManager
import android.webkit.WebStorage
import expo.modules.kotlin.Promise
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Forgets what embedded web pages have stored: cookies, local storage and databases. */
class WebDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebDataModule")

    AsyncFunction("clear") { promise: Promise ->
      WebStorage.getInstance().deleteAllData()
      CookieManager.getInstance().removeAllCookies {
        CookieManager.getInstance().flush()
        promise.resolve(null)
      }
    }.runOnQueue(Queues.MAIN)
  }
}
