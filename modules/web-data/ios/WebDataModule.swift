import ExpoModulesCore
import WebKit

/// Forgets what embedded web pages have stored: cookies, local storage, databases and caches.
public class WebDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebDataModule")

    AsyncFunction("clear") { (promise: Promise) in
      let types = WKWebsiteDataStore.allWebsiteDataTypes()
      WKWebsiteDataStore.default().removeData(ofTypes: types, modifiedSince: .distantPast) {
        HTTPCookieStorage.shared.removeCookies(since: .distantPast)
        promise.resolve(nil)
      }
    }.runOnQueue(.main)
  }
}
