package modules.apkinstaller

import androidx.core.content.FileProvider

/** Shares files of the cache directory with the system's installer, one at a time. */
class PackageFileProvider : FileProvider()
