package modules.guardedwebview

import android.graphics.Bitmap
import android.net.Uri
import android.os.Message
import android.view.View
import android.webkit.ConsoleMessage
import android.webkit.GeolocationPermissions
import android.webkit.PermissionRequest
import android.webkit.ValueCallback
import android.webkit.WebChromeClient
import android.webkit.WebView
import com.facebook.react.ReactPackage
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ThemedReactContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebChromeClient
import com.reactnativecommunity.webview.RNCWebView
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewManagerImpl
import com.reactnativecommunity.webview.RNCWebViewWrapper

/**
 * Replaces react-native-webview's own view, which grants camera and microphone to every page once the application has
 * the permission. When two packages register a view under one name, the later package wins.
 */
class GuardedWebViewPackage : ReactPackage {
  override fun createViewManagers(reactContext: ReactApplicationContext): List<ViewManager<in Nothing, in Nothing>> =
    listOf(GuardedWebViewManager())
}

private class GuardedWebViewManager : RNCWebViewManager() {
  override fun createViewInstance(context: ThemedReactContext): RNCWebViewWrapper =
    RNCWebViewManagerImpl(true).createViewInstance(context, GuardedWebView(context))

  /** The library supports this property on iOS only. */
  override fun setMediaCapturePermissionGrantType(view: RNCWebViewWrapper, value: String?) {
    (view.webView as GuardedWebView).mayCapture = value != null && value.startsWith("grant")
  }
}

private class GuardedWebView(context: ThemedReactContext) : RNCWebView(context) {
  var mayCapture = false
  private var libraryClient: WebChromeClient? = null

  override fun setWebChromeClient(client: WebChromeClient?) {
    libraryClient = client
    // Lets the library set up its own client first.
    super.setWebChromeClient(client)
    if (client is RNCWebChromeClient) {
      // Android offers full screen to pages as soon as the client overrides this method, even with an empty one.
      val fillsScreen = client.javaClass.declaredMethods.any { it.name == "onShowCustomView" }
      super.setWebChromeClient(if (fillsScreen) FullscreenGuard(client) else Guard(client))
    }
  }

  override fun getWebChromeClient(): WebChromeClient? = libraryClient

  /** Decides about camera and microphone, and passes everything else on to the library's client. */
  private open inner class Guard(protected val client: RNCWebChromeClient) : WebChromeClient() {
    override fun onPermissionRequest(request: PermissionRequest) {
      val isCapture = request.resources.any {
        it == PermissionRequest.RESOURCE_VIDEO_CAPTURE || it == PermissionRequest.RESOURCE_AUDIO_CAPTURE
      }
      if (isCapture && !mayCapture) request.deny() else client.onPermissionRequest(request)
    }

    override fun onCreateWindow(view: WebView, isDialog: Boolean, isUserGesture: Boolean, result: Message): Boolean =
      client.onCreateWindow(view, isDialog, isUserGesture, result)

    override fun onProgressChanged(view: WebView, progress: Int) = client.onProgressChanged(view, progress)

    override fun onConsoleMessage(message: ConsoleMessage): Boolean = client.onConsoleMessage(message)

    override fun onGeolocationPermissionsShowPrompt(origin: String, callback: GeolocationPermissions.Callback) =
      client.onGeolocationPermissionsShowPrompt(origin, callback)

    override fun onShowFileChooser(
      view: WebView,
      callback: ValueCallback<Array<Uri>>,
      params: FileChooserParams
    ): Boolean = client.onShowFileChooser(view, callback, params)

    override fun getDefaultVideoPoster(): Bitmap? = client.defaultVideoPoster
  }

  private inner class FullscreenGuard(client: RNCWebChromeClient) : Guard(client) {
    override fun onShowCustomView(view: View, callback: CustomViewCallback) = client.onShowCustomView(view, callback)

    override fun onHideCustomView() = client.onHideCustomView()
  }
}
