package modules.apkinstaller

import android.Manifest
import android.content.ActivityNotFoundException
import android.content.Context
import android.content.Intent
import android.content.pm.PackageInfo
import android.content.pm.PackageManager
import android.net.Uri
import android.os.Build
import android.provider.Settings
import androidx.core.content.FileProvider
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

private const val PERMISSION_PAGE = 7301

/** Hands downloaded packages to the system's installer, which asks the player. */
class ApkInstallerModule : Module() {
  private var permissionRequest: Promise? = null

  override fun definition() = ModuleDefinition {
    Name("ApkInstallerModule")

    AsyncFunction("checkInstallPermission") {
      mayInstall()
    }

    AsyncFunction("requestInstallPermission") { promise: Promise ->
      permissionRequest = promise
      if (isPermissionDeclared() && !mayInstall()) openPermissionPage() else answerPermissionRequest()
    }

    OnActivityResult { _, (requestCode) ->
      if (requestCode == PERMISSION_PAGE) answerPermissionRequest()
    }

    AsyncFunction("installApk") { path: String ->
      if (!isUpdate(path)) throw CodedException("The package is no update of this application")
      val apk = FileProvider.getUriForFile(context, "${context.packageName}.PackageFileProvider", File(path))
      val installation = Intent(Intent.ACTION_VIEW)
        .setDataAndType(apk, "application/vnd.android.package-archive")
        .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
      appContext.throwingActivity.startActivity(installation)
    }
  }

  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  /**
   * Only updates of this application: any other package would be installed beside it. On some versions of Android the
   * newer signer flag returns nothing for files.
   */
  @Suppress("DEPRECATION")
  private fun isUpdate(path: String): Boolean {
    val packages = context.packageManager
    val offered = packages.getPackageArchiveInfo(path, PackageManager.GET_SIGNATURES) ?: return false
    val installed = packages.getPackageInfo(context.packageName, PackageManager.GET_SIGNATURES)
    return offered.packageName == installed.packageName && signersOf(offered) == signersOf(installed)
  }

  @Suppress("DEPRECATION")
  private fun signersOf(application: PackageInfo) = application.signatures.orEmpty().toSet()

  /**
   * Store builds don't declare this permission, and without it the system doesn't even answer whether it is granted.
   */
  private fun isPermissionDeclared(): Boolean {
    val application = context.packageManager.getPackageInfo(context.packageName, PackageManager.GET_PERMISSIONS)
    return application.requestedPermissions.orEmpty().contains(Manifest.permission.REQUEST_INSTALL_PACKAGES)
  }

  /** Before Android 8 it is the installer that asks. */
  private fun mayInstall(): Boolean = isPermissionDeclared() &&
    (Build.VERSION.SDK_INT < Build.VERSION_CODES.O || context.packageManager.canRequestPackageInstalls())

  private fun openPermissionPage() {
    val page = Intent(Settings.ACTION_MANAGE_UNKNOWN_APP_SOURCES, Uri.parse("package:${context.packageName}"))
    try {
      appContext.throwingActivity.startActivityForResult(page, PERMISSION_PAGE)
    } catch (_: ActivityNotFoundException) {
      answerPermissionRequest()
    }
  }

  /** The settings page returns no result: ask the system what the player chose. */
  private fun answerPermissionRequest() {
    permissionRequest?.resolve(mayInstall())
    permissionRequest = null
  }
}
